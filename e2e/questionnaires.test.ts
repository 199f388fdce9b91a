import { appTest } from './harness/appTest';

appTest('a questionnaire is answered once, though the connection fails', async ({ backend, openApp }) => {
  const app = await openApp({ signedInAs: 'pharmacist' });
  await app.open('SurveysListForm');
  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.tap('Ca chiều');
  await app.tap('Tủ đồ cá nhân');
  await app.type('Câu 2: Ý kiến khác 1', 'Cây xanh');
  await app.tap('Sạch sẽ: 1 điểm');
  await app.tap('5');
  await app.type('Câu 4: Câu trả lời', 'Cảm ơn cửa hàng');

  backend.fail('answerSurveyFormMutation', 'offline', 1);
  await app.tap('Gửi khảo sát');
  await app.tap('Đóng');
  await app.see('Sạch sẽ: 5 điểm');
  await app.tap('Gửi khảo sát');
  await app.see('Gửi thành công');
  await app.tap('OK');

  await app.tap('Môi trường làm việc tại cửa hàng');
  await app.see('Bạn đã thực hiện khảo sát này trước đó');
});
