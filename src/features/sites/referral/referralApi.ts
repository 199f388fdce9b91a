import { appendFiles } from '@/data/multipart';
import { ifLost } from '@/data/NoAnswerError';
import { siteSelectionClient } from '@/data/rest/clients';
import { restResult, type RestEnvelope } from '@/data/rest/restResult';
import type { RestAnswer } from '@/store/RestAnswer';

import type { ReferralContent, ReferralSite } from './ReferralSite';

export interface ReferralFaqEntry {
  title: string;
  /** HTML */
  body: string;
}

export interface ReferralRoleInfo {
  role?: string | null;
  faq?: readonly ReferralFaqEntry[] | null;
  bonus?: { bonuses?: number | null } | null;
}

interface ReferralSitePage {
  data?: readonly ReferralSite[] | null;
  total?: number | null;
}

const PATH = '/api/v1/site';

const saysSuccess = (envelope: RestEnvelope & { status?: string }) => envelope.status === 'success';

/** This service has an envelope of its own, whose data are the record itself. */
const dataOf = async <Data>(call: Promise<RestAnswer>) => (await restResult(call, saysSuccess)) as Data;

const get = <Data>(path: string, variables?: object) =>
  dataOf<Data>(siteSelectionClient.get({ query: `${PATH}/${path}`, variables }));

const unreached = ifLost('Không thể kết nối đến server!');

/** Which part the employee has in this: null, where the service knows of none. */
export const GetRoleSSApi = () => get<ReferralRoleInfo>('employee-role').catch(unreached);

export const GetBonusesSSApi = () => get<ReferralRoleInfo['bonus']>('total-bonuses');
export const GetFaqContactApi = () => get<readonly ReferralFaqEntry[]>('faq-contact');

/** One page of what was proposed, the newest first: for who proposes, their own. */
export const GetListReferalSiteApi = (params: Record<string, string | number | null | undefined>) =>
  get<ReferralSitePage>('referral-site', params).catch(unreached);

async function formOf({ location_pictures, ...texts }: ReferralContent) {
  const form = new FormData();
  for (const [name, value] of Object.entries(texts)) form.append(name, String(value ?? ''));
  return appendFiles(form, { location_pictures });
}

const post = async (path: string, variables: FormData) =>
  dataOf<Partial<ReferralSite>>(siteSelectionClient.postFormData({ query: `${PATH}/${path}`, variables }));

export const CreateReferralSiteApi = async (content: ReferralContent) =>
  post('referral-site', await formOf(content));

export async function UpdateReferralSiteApi({ id, ...content }: ReferralContent & Pick<ReferralSite, 'id'>) {
  const form = await formOf(content);
  form.append('_method', 'PUT');
  return post(`referral-site/${encodeURIComponent(id)}`, form);
}
