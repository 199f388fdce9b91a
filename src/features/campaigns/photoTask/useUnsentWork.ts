import { useRef, useState } from 'react';

import type { FormPhoto } from '@/components/media/FormPhoto';
import { useConfirmLeave } from '@/navigation/useConfirmLeave';
import { useOverlay } from '@/navigation/useOverlay';
import { useWhenOnTop } from '@/navigation/useWhenOnTop';
import type { UploadFile } from '@/platform/UploadFile';

interface Unsent {
  added: readonly FormPhoto[];
  /** Addresses that the service still counts among the task's photos. */
  removed: readonly string[];
  note?: string;
}

const NOTHING: Unsent = { added: [], removed: [] };

export interface TaskWork {
  /** The addresses of the photos, and the files of those that have not arrived. */
  photos: readonly FormPhoto[];
  /** The files that are on their way. */
  sending: readonly string[];
  /** The files that did not get through. */
  failed: readonly string[];
  note: string | undefined;
  write: (note: string) => void;
  add: (files: readonly UploadFile[]) => void;
  retry: () => void;
  remove: (image: string) => void;
  /** The task is completed: nothing of it is left to be sent. */
  forget: () => void;
}

/**
 * What was photographed and noted for tasks and not sent yet. The screen holds it, by task: it outlives the cards,
 * which come and go while the list is scrolled, reloaded or turned to another day. Who leaves the screen loses it, and
 * is asked first.
 */
export function useUnsentWork({ onUploaded }: { onUploaded?: () => void } = {}) {
  const [works, setWorks] = useState<Readonly<Record<string, Unsent>>>({});
  const [sending, setSending] = useState<readonly string[]>([]);
  /** Of a photo that was taken back on its way, nothing more is said. */
  const takenBack = useRef(new WeakSet<UploadFile>());
  const { tellFailure } = useOverlay();
  // Who has left the tasks hears no more of their photos.
  const whenOnTop = useWhenOnTop();
  useConfirmLeave(
    Object.values(works).some(({ added, removed, note }) => added.length > 0 || removed.length > 0 || note),
    'Ảnh và ghi chú của công việc chưa chạm "Hoàn thành" sẽ mất. Bạn có chắc chắn muốn thoát?',
  );

  /** The work on one task, whose photos go to the service as soon as they are added. */
  function workOn(
    task: string,
    upload: (photo: UploadFile) => Promise<string>,
    known: readonly string[] = [],
  ): TaskWork {
    const { added, removed, note } = works[task] ?? NOTHING;
    const change = (alter: (work: Unsent) => Partial<Unsent>) =>
      setWorks((last) => {
        const work = last[task] ?? NOTHING;
        return { ...last, [task]: { ...work, ...alter(work) } };
      });

    const say = (file: UploadFile, news: () => void) =>
      whenOnTop(() => {
        if (!takenBack.current.has(file)) news();
      });

    const sayFailure = (file: UploadFile, error: unknown) => say(file, () => tellFailure(error));

    async function send(file: UploadFile) {
      setSending((last) => [...last, file.uri]);
      try {
        const address = await upload(file);
        change((work) => ({ added: work.added.map((photo) => (photo === file ? address : photo)) }));
        if (onUploaded) say(file, onUploaded);
      } catch (error) {
        sayFailure(file, error);
      }
      setSending((last) => last.filter((uri) => uri !== file.uri));
    }

    const files = added.filter((photo) => typeof photo !== 'string');
    const waiting = files.filter(({ uri }) => !sending.includes(uri));
    return {
      photos: [...new Set([...known.filter((address) => !removed.includes(address)), ...added])],
      sending: files.map(({ uri }) => uri).filter((uri) => sending.includes(uri)),
      failed: waiting.map(({ uri }) => uri),
      note,
      write: (text) => change(() => ({ note: text })),
      add(taken) {
        change((work) => ({ added: [...work.added, ...taken] }));
        taken.forEach((file) => void send(file));
      },
      retry: () => waiting.forEach((file) => void send(file)),
      remove(image) {
        const onItsWay = files.find(({ uri }) => uri === image);
        if (onItsWay) takenBack.current.add(onItsWay);
        change((work) => ({
          added: work.added.filter((photo) => image !== (typeof photo === 'string' ? photo : photo.uri)),
          removed: known.includes(image) ? [...work.removed, image] : work.removed,
        }));
      },
      forget: () =>
        setWorks((last) =>
          task in last ? Object.fromEntries(Object.entries(last).filter(([other]) => other !== task)) : last,
        ),
    };
  }

  return workOn;
}
