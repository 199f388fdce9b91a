import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { breachesOf, breachTypes, patrols, places, TIME } from './createBreaches';

interface Search {
  id?: number | null;
  employee_name_like?: string | null;
  limit?: number | null;
  page?: number | null;
}

interface Report {
  employee_id?: number | null;
  report_time: string;
  breach_type: number;
  store_id?: number | null;
  place?: number | null;
  description: string;
  patrol: number;
}

const isOneOf = (list: typeof places, wanted: number) => list.some(({ value }) => value === wanted);

export default defineFeature((world) => {
  const { breaches, add } = breachesOf(world);

  return {
    query: {
      breachQuery({ id, employee_name_like, page, limit }: Search, { employee }) {
        const name = (employee_name_like ?? '').trim().toLowerCase();
        const found = breaches
          .filter(
            (breach) =>
              (employee.stores.length === 0 || employee.stores.includes(breach.store)) &&
              (id == null || breach.db_id === id) &&
              (breach.employee_name ?? '').toLowerCase().includes(name),
          )
          .sort((a, b) => b.report_time.localeCompare(a.report_time));
        return pageFrom1(found, page, limit);
      },
      breachTypeQuery: () => breachTypes,
      breachPatrolQuery: () => patrols,
      breachPlaceQuery: () => places,
    },
    mutation: {
      reportBreachMutation(report: Report, { employee, files }) {
        const { employee_id, report_time, breach_type, place, patrol, description } = report;
        const store = world.stores.find(({ db_id }) => db_id === report.store_id);
        const offender = world.employees.find(({ db_id }) => db_id === employee_id) ?? null;
        if (!store) throw new Refusal('Vui lòng chọn cửa hàng');
        if (employee.stores.length > 0 && !employee.stores.includes(store)) {
          throw new Refusal('Bạn không phụ trách cửa hàng này');
        }
        if (!offender && place == null) throw new Refusal('Vui lòng chọn nhân viên hoặc khu vực');
        if (place != null && !isOneOf(places, place)) throw new Refusal('Khu vực không hợp lệ');
        if (!isOneOf(breachTypes, breach_type)) throw new Refusal('Loại vi phạm không hợp lệ');
        if (!isOneOf(patrols, patrol)) throw new Refusal('Lượt tuần tra không hợp lệ');
        if (report_time > world.now().add(5, 'minute').format(TIME)) {
          throw new Refusal('Thời gian vi phạm không thể ở tương lai');
        }
        if (files.length === 0) throw new Refusal('Vui lòng thêm ít nhất một hình ảnh');
        return add({
          store,
          reporter: employee,
          offender,
          type: breach_type,
          patrol,
          place: place ?? null,
          time: report_time,
          description,
          images: files.map(({ url }) => url),
        });
      },
    },
  };
});
