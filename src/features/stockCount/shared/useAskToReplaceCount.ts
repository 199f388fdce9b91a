import { dateText } from '@/components/utils/dateText';
import { useOverlay } from '@/navigation/useOverlay';

interface OtherCount {
  /** Who counted. */
  name?: string | null;
  time?: string | null;
}

/** For a product that somebody else has counted meanwhile: says who and when, and asks whether to count over that. */
export function useAskToReplaceCount() {
  const { ask } = useOverlay();
  return ({ name, time }: OtherCount) =>
    new Promise<boolean>((answer) =>
      ask({
        message: `${name ?? 'Một nhân viên khác'} đã kiểm sản phẩm này lúc ${dateText(time, 'HH:mm, DD-MM-YYYY')}. Bạn có muốn thay bằng số bạn vừa đếm không?`,
        yes: 'Thay số đếm',
        no: 'Không',
        suggests: 'no',
        onYes: () => answer(true),
        onNo: () => answer(false),
      }),
    );
}
