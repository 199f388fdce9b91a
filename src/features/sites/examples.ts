import type { RouteExamples } from '@/navigation/ScreenLoader';

import type { ReferralSite } from './referral/ReferralSite';
import type { SiteRoutes } from './routes';

const place = { latitude: 10.7757, longitude: 106.7004 };

const currentSite: ReferralSite = {
  id: 1400,
  status: 'ASIGNED',
  address: '120 Nguyễn Trãi, Phường 3, Quận 1, TP. Hồ Chí Minh',
  street_no: '120',
  street_name: 'Nguyễn Trãi',
  city_id: 1,
  district_id: 100,
  ward_id: 10002,
  city: { name: 'TP. Hồ Chí Minh' },
  district: { name: 'Quận 1' },
  ward: { name: 'Phường 3' },
  length: 18,
  width: 6,
  rental_area: 108,
  facade_number: 1,
  rental_price: 42_500_000,
  owner_name: 'Nguyễn Văn Thành',
  owner_phone: '0903000111',
  lat: place.latitude,
  lng: place.longitude,
  location_pictures: ['right', 'front', 'left'].map((view) => `/pictures/${view}.svg`),
};

export const usedBy = 'storeManager';

export const siteExamples: RouteExamples<SiteRoutes> = {
  FIND_LOCATION_MAP_SCREEN: { changeLocation: () => {} },
  SiteAreaListScreen: { type: 0, returnDataFromListArea: () => {} },
  SiteConfirmPositionScreen: {
    fullAddress: '120 Nguyễn Trãi Phường 3 Quận 1',
    returnDataFromConfirmCoordinate: () => {},
  },
  SiteEditPositionScreen: { currentSite, coordinate: place, returnDataFromEditPosition: () => {} },
  ReferralSiteDetailScreen: { currentSite, roleSS: 'STAFF' },
  ReferralSiteFilterScreen: { returnDataFromFilterSite: () => {} },
  ViewFullPhotoSite: { arrImage: currentSite.location_pictures! },
  FaqDetailScreen: {
    index: 0,
    item: { title: 'Khi nào tôi nhận được tiền thưởng?', body: '<p>Cùng <b>kỳ lương</b> kế tiếp.</p>' },
  },
  SearchSiteScreen: { returnDataFromSearchSite: () => {} },
  SiteMoreDetailScreen: {
    currentSite: { frontage: 1, width: 6, length: 18, area: 108, price: 42_500_000, has_school: 'Có' },
  },
};
