import { walkCheck } from './walkCheck';

export default walkCheck({
  signedInAs: 'storeManager',
  tile: 'QAQC',
  mark: 'Sàn nhà, quầy và kệ sạch, không bụi',
  notHere: 'Cửa kính và bảng hiệu sạch',
  section: 'Vệ sinh',
});
