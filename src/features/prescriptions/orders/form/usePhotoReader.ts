/*
 * Gets products from the photo in two steps, address first and reading second, under the busy
 * overlay. The result reaches the form through onRead, directly or after the user's consent, and a
 * failure in either step ends in tellFailure.
 */
import { useOverlay } from '@/navigation/useOverlay';

import { ReadPrescriptionApi } from '../../prescriptionApi';
import { lineOfRead, type PrescriptionLine } from '../products/PrescriptionLine';
import { inWords } from './inWords';
import type { SentPhoto } from './useSentPhoto';

const READ_FAILED = 'Có lỗi trong quá trình gửi đơn thuốc. Vui lòng bạn nhập ty sản phẩm có trên đơn thuốc!';

/** Has the service read the products off the photo. What is there already is replaced only if the user agrees. */
export function usePhotoReader(
  photo: SentPhoto,
  lines: readonly PrescriptionLine[],
  onRead: (lines: PrescriptionLine[]) => void,
) {
  const { ask, busy, tell, tellFailure } = useOverlay();

  async function readPhoto() {
    const url = await photo.addressToSend();
    // Only the reading gets this wording. A failed upload was already put into words by
    // addressToSend.
    const { products } = await ReadPrescriptionApi({ url }).catch(inWords(READ_FAILED));
    return (products ?? []).map(lineOfRead);
  }

  return async function read() {
    try {
      const found = await busy(readPhoto());
      // Shared by both ways of accepting, so the success message appears only once the lines have
      // really been taken over.
      const take = () => {
        onRead(found);
        tell({ message: 'Đọc đơn thuốc thành công' });
      };
      // With nothing found, the lines already entered stay as they are.
      if (found.length === 0) tell({ message: 'Không có sản phẩm gợi ý' });
      else if (lines.length === 0) take();
      else {
        ask({
          message: `Ảnh có ${found.length} sản phẩm. Thay cho ${lines.length} sản phẩm đã nhập?`,
          yes: 'Thay',
          no: 'Giữ lại',
          suggests: 'no',
          onYes: take,
        });
      }
    } catch (error) {
      tellFailure(error);
    }
  };
}
