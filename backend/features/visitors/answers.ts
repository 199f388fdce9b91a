import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { TIME, visitorPlaces, visitorsOf, type Visitor } from './createVisitors';

interface Search {
  id?: number | null;
  name_like?: string | null;
  status?: 'Checked_In' | 'Checked_Out' | null;
  checked_in_time_greater_than_equal?: string | null;
  checked_in_time_less_than_equal?: string | null;
  limit?: number | null;
  page?: number | null;
}

interface Registration {
  name: string;
  checked_in_time: string;
  company?: string | null;
  contact_person: string;
  place: number;
  instrument_name?: string | null;
  identity_number?: string | null;
}

export default defineFeature((world) => {
  const { visitors, add } = visitorsOf(world);

  return {
    query: {
      visitorQuery(search: Search) {
        const { id, status, page, limit } = search;
        const name = (search.name_like ?? '').trim().toLowerCase();
        const found = visitors.filter(
          (visitor) =>
            (id == null || visitor.db_id === id) &&
            visitor.name.toLowerCase().includes(name) &&
            (!status || Boolean(visitor.checked_out_time) === (status === 'Checked_Out')) &&
            visitor.checked_in_time >= (search.checked_in_time_greater_than_equal ?? '') &&
            visitor.checked_in_time <= (search.checked_in_time_less_than_equal ?? '9999'),
        );
        return pageFrom1(found, page, limit);
      },
      visitorPlaceQuery: () => visitorPlaces,
    },
    mutation: {
      createVisitorMutation({ place: wanted, ...visitor }: Registration, { files }) {
        const place = visitorPlaces.find(({ value }) => value === wanted);
        if (!visitor.name.trim()) throw new Refusal('Vui lòng nhập họ tên khách');
        if (!visitor.contact_person.trim()) throw new Refusal('Vui lòng nhập người cần gặp');
        if (!place) throw new Refusal('Khu vực không hợp lệ');
        if (files.length === 0) throw new Refusal('Vui lòng thêm ít nhất một hình ảnh');
        const { company = null, instrument_name = null, identity_number = null } = visitor;
        return add({
          ...visitor,
          ...{ company, instrument_name, identity_number },
          place: place.label,
          images: files.map(({ url }) => url),
        });
      },
      checkOutVisitorMutation({
        visitor_id,
        checked_out_time,
      }: {
        visitor_id: number;
        checked_out_time: string;
      }) {
        const visitor = visitors.find(({ db_id }) => db_id === visitor_id);
        if (!visitor) throw new Refusal('Không tìm thấy khách này');
        if (visitor.checked_out_time) {
          throw new Refusal(`Khách đã ra về lúc ${visitor.checked_out_time}`);
        }
        if (checked_out_time < visitor.checked_in_time) {
          throw new Refusal(`Khách chỉ vào lúc ${visitor.checked_in_time}, chưa thể ra về`);
        }
        if (checked_out_time > world.now().add(5, 'minute').format(TIME)) {
          throw new Refusal('Giờ ra về không thể ở tương lai');
        }
        return Object.assign(visitor, { checked_out_time });
      },
    },
    types: {
      Visitor: { status: ({ checked_out_time }: Visitor) => (checked_out_time ? 'Đã ra' : 'Đã vào') },
    },
  };
});
