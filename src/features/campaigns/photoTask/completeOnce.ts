import { sendOnce } from '@/data/sendOnce';
import { ServiceError } from '@/data/ServiceError';

interface Completion<Task> {
  /** What the task is called, among all work that is sent once. */
  name: string;
  /** The task as the service knows it now. */
  find: () => Promise<Task | undefined>;
  isCompleted: (task: Task) => boolean;
  /** Whether a completed task holds what this phone sends. */
  isOwn: (task: Task) => boolean;
  send: () => Promise<unknown>;
}

/** Completes a task, unless a colleague has done so in the meantime. */
export async function completeOnce<Task>({ name, find, isCompleted, isOwn, send }: Completion<Task>) {
  const findCompleted = async () => {
    const task = await find();
    return task && isCompleted(task) ? task : null;
  };
  const before = await findCompleted();
  if (before && isOwn(before)) return;
  if (before) throw new ServiceError('Công việc này đã có người hoàn thành');
  await sendOnce({
    name,
    send: async () => {
      await send();
      return true;
    },
    findDone: async () => {
      const completed = await findCompleted();
      return completed && isOwn(completed) ? true : null;
    },
  });
}

export const areSame = (some: readonly string[] | null | undefined, others: readonly string[]) =>
  (some ?? []).join('\n') === others.join('\n');
