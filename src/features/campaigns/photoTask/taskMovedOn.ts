/** What to say of a task that has changed meanwhile: nobody knows who it was. */
export function taskMovedOn(name: string | null | undefined, isFinished: boolean) {
  const task = name ? `Công việc "${name}"` : 'Công việc này';
  return isFinished
    ? `${task} đã được hoàn thành trước đó, bạn không cần gửi nữa.`
    : `${task} vừa được cập nhật ở nơi khác. Vui lòng xem lại ảnh trước khi gửi.`;
}
