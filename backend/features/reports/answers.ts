/*
 * Serves the BI reports twice over: as data for signed-in callers, and as HTML pages and a PDF on
 * public routes. Most of the pages go through pageFor, which finds the employee by a token from a
 * header or cookie and draws a refusal if there is none. The portal takes two steps that share
 * portalCodes: the authorize call issues a code, and the back-office page uses it up. Chart values
 * are computed from an id as seed, so a page shows the same bars whenever it is opened on the same
 * day.
 */
import { randomUUID } from 'node:crypto';

import { defineFeature, type PublicCall } from '../../defineFeature';
import { pageFrom1, record, Refusal } from '../../replies';
import type { Employee } from '../../world/employees';
import { page } from '../account/pages';
import { createReports } from './createReports';
import { pdf, refusedPage, reportPage, salesPage } from './pages';

interface Search {
  page?: number;
  limit?: number;
  id?: number;
  name_like?: string;
}

/**
 * Every field is optional because the caller may leave it out; the authorize call checks them
 * before it issues a code.
 */
interface PortalRequest {
  client_id?: string;
  redirect_uri?: string;
  response_type?: string;
  state?: string;
}

const TOKEN_HEADER = 'talvenoria-employee-api-token';

export default defineFeature((world) => {
  // One list serves the query, the mutation and the embedded page, so an id means the same report
  // in all three.
  const reports = createReports(world);
  /** Each opens the portal once. */
  const portalCodes = new Set<string>();

  /** Believable figures that stay the same, of the last days or months. */
  const figures = (seed: number, unit: 'day' | 'month' = 'day', least = 40) =>
    [6, 5, 4, 3, 2, 1].map((ago) => ({
      label: world
        .now()
        .subtract(ago, unit)
        .format(unit === 'day' ? 'DD/MM' : 'MM/YY'),
      value: least + ((seed * 37 + ago * 23) % least),
    }));

  /** A page for who is signed in: the back office says itself what it can't show. */
  const pageFor = (token: unknown, draw: (employee: Employee) => ReturnType<typeof page>) => {
    // The token may come from a header or from a cookie match, so it can be undefined; it is then
    // looked up as an empty text, not as the word "undefined".
    const employee = world.sessions.employeeOf(String(token ?? ''));
    return employee ? draw(employee) : refusedPage('Phiên làm việc đã hết hạn. Vui lòng đăng nhập lại.', 401);
  };

  return {
    query: {
      biReport({ page: number, limit, id, name_like }: Search, { permissions }) {
        if (!permissions.includes('biReport')) throw new Refusal('Bạn không có quyền xem báo cáo', 403);
        const wanted = (name_like ?? '').trim().toLowerCase();
        // Without an id every report passes the first test, and a blank name_like passes the
        // second, since every text includes the empty one.
        const found = reports.filter(
          ({ db_id, name }) => (id == null || db_id === id) && name.toLowerCase().includes(wanted),
        );
        return pageFrom1(found, number, limit);
      },
    },
    mutation: {
      viewBiReport({ report }: { report: number }) {
        const found = reports.find(({ db_id }) => db_id === report);
        if (!found) throw new Refusal('Không tìm thấy báo cáo');
        return found;
      },
    },
    rest: {
      'POST /identity/oauth/portal-authorize': ({
        client_id,
        redirect_uri,
        response_type,
        state,
      }: PortalRequest) => {
        // Only the code flow is known here, and state is required because it goes back unchanged
        // in the redirect.
        if (!client_id || !redirect_uri || response_type !== 'code' || !state)
          throw new Refusal('Yêu cầu mở cổng báo cáo không hợp lệ');
        const code = randomUUID();
        // The code stays valid until the back-office page deletes it. It lives in memory and isn't
        // tied to the employee who asked for it.
        portalCodes.add(code);
        return record({ redirect_url: `${redirect_uri}?code=${code}&state=${state}` });
      },
    },
    publicRest: {
      'GET /back-office/bi/viewEmbedBiReports/:id': ({ id }: { id: string }, { headers }: PublicCall) =>
        pageFor(headers[TOKEN_HEADER], () => {
          // The id comes from the path as text. One that is no number becomes NaN, which equals no
          // db_id, and so ends in the 404 page.
          const report = reports.find(({ db_id }) => db_id === Number(id));
          if (!report) return refusedPage('Không tìm thấy báo cáo.', 404);
          // With report 1 as seed, the bar of six days ago is 40 + (37 + 138) % 40 = 55. Values
          // run from 40 to 79, and today has no bar because the figures stop at yesterday.
          return reportPage(report.name, report.description, figures(report.db_id));
        }),
      'GET /back-office/employeeKpi/view': (_: object, { headers }: PublicCall) =>
        pageFor(headers[TOKEN_HEADER], ({ name, db_id }) =>
          reportPage('KPI cá nhân', `Nhân viên: ${name}`, figures(db_id, 'month')),
        ),
      'GET /back-office/store/storeSales/:id/chart': ({ id }: { id: string }, { headers }: PublicCall) =>
        pageFor(/(?:^|; )user_token=([^;]*)/.exec(String(headers.cookie))?.[1], ({ role }) => {
          // This page reads its token from the user_token cookie, not from the header. Without a
          // cookie the pattern finds nothing, and pageFor answers with the 401 page.
          const store = world.stores.find(({ db_id }) => db_id === Number(id));
          if (!store) return refusedPage('Không tìm thấy cửa hàng.', 404);
          if (!['storeManager', 'areaManager'].includes(role))
            return refusedPage('Bạn không có quyền xem doanh thu cửa hàng.');
          return salesPage(store.code, figures(store.db_id));
        }),
      'GET /back-office/files/:code.pdf': ({ code }: { code: string }) => {
        const store = world.stores.find((other) => other.code === code);
        if (!store) return refusedPage('Không tìm thấy tệp.', 404);
        // NFD splits accents from their letters, and the pattern then drops whatever isn't
        // printable ASCII. The PDF counts its byte offsets in characters, so each character must
        // take one byte.
        return pdf(`Doanh thu ${store.code}`.normalize('NFD').replace(/[^ -~]/g, ''));
      },
      'GET /back-office': (
        { code = '', redirect_target }: { code?: string; redirect_target?: string },
        { headers }: PublicCall,
      ) =>
        pageFor(headers[TOKEN_HEADER], ({ name, db_id }) => {
          // delete returns false for a code that isn't in the set, so checking and using it up are
          // one step, and a second opening is refused. It runs only after the session is accepted,
          // so an expired session doesn't cost the code.
          if (!portalCodes.delete(code)) return refusedPage('Liên kết đã hết hạn.');
          const title = redirect_target === 'report/commission' ? 'Thưởng theo tháng' : 'Thu nhập tạm tính';
          // With 12 as the least value, the bars run from 12 to 23, one for each of the six months
          // before this one.
          return reportPage(title, `Nhân viên: ${name}`, figures(db_id, 'month', 12));
        }),
      'GET /link-test': () =>
        page('<h1>Thử liên kết</h1><p>Chữ thường</p><p><a href="/privacy">Chính sách bảo mật</a></p>'),
    },
  };
});
