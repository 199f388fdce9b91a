import { defineFeature } from '../../defineFeature';
import { pageFrom1, Refusal } from '../../replies';
import { biRequestsOf } from './biRequestsOf';

interface Search {
  page?: number | null;
  limit?: number | null;
  id?: number | null;
}

/** Reports that employees ask the BI team for. */
export default defineFeature((world) => {
  const requests = biRequestsOf(world);
  return {
    query: {
      biReportRequests: ({ page, limit, id }: Search, { employee }) =>
        pageFrom1(
          requests.of(employee).filter(({ db_id }) => id == null || db_id === id),
          page,
          limit,
        ),
    },
    mutation: {
      createBiReportRequest({ title, content }: { title: string; content: string }, { employee }) {
        if (!title || !content) throw new Refusal('Vui lòng nhập đầy đủ thông tin');
        return requests.add(employee, title, content);
      },
    },
  };
});
