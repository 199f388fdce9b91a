import { createRandom } from '../../world/createRandom';
import { perWorld, type World } from '../../world/createWorld';

interface Picture {
  image_url: string;
}

/** A brand's permit to advertise in a campaign. */
interface Permit {
  pdf_file_name: string;
  modified_pdf_file_url: string;
  product_start_time: string;
  product_end_time: string | null;
}

export interface Campaign {
  id: number;
  name: string;
  /** 1 booked, 2 reserved, 3 closed. */
  status: number;
  start_time: string;
  end_time: string;
  images_campaign: Picture[];
  campaign_brands: Permit[];
  brands: { name: string }[];
  company: { name: string };
  advertising_license: string;
  license_start_time: string;
  license_end_time: string | null;
}

const CAMPAIGNS = 36;
const DAY = 'YYYY-MM-DD';

const themes = [
  'Đề kháng khoẻ mùa lạnh',
  'Đón Tết an vui',
  'Da đẹp mỗi ngày',
  'Xương chắc cùng mẹ',
  'Bé ăn ngon, lớn khoẻ',
  'Mắt sáng giờ làm việc',
  'Ngủ ngon mỗi đêm',
  'Tim khoẻ sống vui',
  'Nụ cười sạch khuẩn',
];
const brands = ['Vitasona', 'Calimora', 'Dermivia', 'Kidolan', 'Sanoptic', 'Melavie', 'Cardonelle'];

/** Campaigns of advertising material, the newest first. */
export const campaignsOf = perWorld((world: World) => {
  const random = createRandom(205);
  return Array.from({ length: CAMPAIGNS }, (_, index): Campaign => {
    const theme = themes[index % themes.length]!;
    const names = index % 4 === 1 ? [brands[index % 7]!, brands[(index + 3) % 7]!] : [brands[index % 7]!];
    const start = world.now().subtract(index * 6, 'day');
    const end = start.add(random.whole(5, 9), 'week');
    const status = end.isBefore(world.now()) ? 3 : 1 + (index % 2);
    return {
      id: 700 - index,
      name: `${names[0]} - ${theme}`,
      status,
      start_time: start.format(DAY),
      end_time: end.format(DAY),
      images_campaign:
        index % 6 === 5
          ? []
          : ['Poster', 'Kệ trưng bày', 'Mặt bên'].map((part) => ({
              image_url: world.picture(`${part} ${names[0]}`),
            })),
      campaign_brands: names.map((name, place) => ({
        pdf_file_name: `GPQC ${name} ${start.year()}.pdf`,
        modified_pdf_file_url: `${world.url}/posm/permits/${700 - index}-${place + 1}.pdf`,
        product_start_time: start.subtract(2, 'month').format(DAY),
        product_end_time: place === 1 ? null : end.add(4, 'month').format(DAY),
      })),
      brands: names.map((name) => ({ name })),
      company: { name: `Công ty Dược phẩm ${names[0]}` },
      advertising_license: `${1200 + index}/${start.year()}/XNQC-ATTP`,
      license_start_time: start.subtract(2, 'month').format(DAY),
      license_end_time: index % 5 === 4 ? null : end.add(4, 'month').format(DAY),
    };
  });
});
