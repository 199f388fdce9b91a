/*
 * Completes a checklist task as a pharmacist, up to the finish button: it opens the morning fridge
 * reading, adds a photo and types a note.
 */
import type { GuideWalk } from './GuideWalk';

const walk: GuideWalk = async (open) => {
  const { app, point, tap } = await open({ signedInAs: 'pharmacist' });
  await app.tap('Xem thêm');
  await tap('complete/step_11', 'Check List');
  await tap('complete/step_21', 'Ghi nhiệt độ tủ mát buổi sáng (08:00-09:00)');
  // The photo is supplied before the tap that asks for one.
  app.givePhotos('Nhiệt kế');
  await tap('complete/step_31', 'Thêm hình');
  await app.type('Nhập ghi chú', '5 độ');
  await point('complete/step_32', 'Hoàn thành');
};

export default walk;
