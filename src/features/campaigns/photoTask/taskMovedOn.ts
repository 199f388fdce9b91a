/** What to say of a task on which somebody else has worked meanwhile. */
export function taskMovedOn(name: string | null | undefined, isFinished: boolean) {
  const task = name ? `Công việc "${name}"` : 'Công việc này';
  return isFinished
    ? `${task} vừa được người khác hoàn thành, bạn không cần gửi nữa.`
    : `${task} vừa được người khác cập nhật. Vui lòng xem lại ảnh trước khi gửi.`;
}
