import type { AppSettings } from '../../e2e/harness/openApp';
import type { GuideWalk } from './GuideWalk';

interface CheckWalk extends AppSettings {
  tile: string;
  /** What judges the first criterion. */
  mark: string;
  /** The other criteria, where all of them need a mark. */
  others?: string[];
  /** A criterion to switch off. */
  notHere: string;
  /** A section of the finished check. */
  section: string;
  /** Whether the check looks for the store itself; else home does. */
  findsStore?: boolean;
}

/** Goes through a check of a store and looks it up afterwards. */
export const walkCheck =
  ({ tile, mark, others = [], notHere, section, findsStore = true, ...settings }: CheckWalk): GuideWalk =>
  async (open) => {
    const { app, tap, point } = await open(settings);
    await app.tap('Xem thêm');
    await tap('check/step_11', tile);
    await tap('check/step_21', 'Kiểm tra cửa hàng');
    if (findsStore) await point('check/step_22', 'Cập nhật cửa hàng');
    await tap(findsStore ? 'check/step_23' : 'check/step_22', 'Bắt đầu');
    await tap('check/step_31', mark);
    await tap('check/step_32', `Áp dụng: ${notHere}`);
    for (const other of others) await app.tap(other);
    await tap('check/step_41', 'Lưu');
    await tap('check/step_42', 'Gửi kết quả');
    await app.tap('OK');

    await tap('view/step_21', 'HCM001 - QC100181');
    await app.tap(section);
    await point('view/step_22', section);
  };
