import type { ComponentProps } from 'react';

import { WebPageView } from '@/components/html/WebPageView';
import { REPORT_HOSTS, VariableConstants } from '@/config/settings';
import { useAppSelector } from '@/store/hooks';

interface Props extends Omit<ComponentProps<typeof WebPageView>, 'source' | 'credentials'> {
  uri: string;
  /** How the page learns who the user is. */
  tokenIn?: 'header' | 'cookie';
}

/** A report of the chain for this user. Pages of any other host are shown without the user's token. */
export function ReportPage({ uri, tokenIn = 'header', ...page }: Props) {
  const token = useAppSelector((state) => state.user.token) ?? '';
  const proof =
    tokenIn === 'cookie'
      ? { cookies: { user_token: token } }
      : { headers: { [VariableConstants.authTokenHeader]: token } };
  return <WebPageView {...page} source={{ uri }} credentials={{ allowed: REPORT_HOSTS, ...proof }} />;
}
