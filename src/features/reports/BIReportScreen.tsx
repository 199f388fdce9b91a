import { useState } from 'react';
import { View } from 'react-native';

import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { LoadingView } from '@/components/states/LoadingView';

import { embeddedReport } from './reportAddresses';
import { ReportPage } from './ReportPage';

const REPORT = 149;

/** The one report that everybody reads. Its own links dim it again while they load. */
export function BIReportScreen() {
  const [isLoading, setIsLoading] = useState(false);
  return (
    <ScreenFrame title="Báo cáo">
      <View style={{ flex: 1 }}>
        <ReportPage
          uri={embeddedReport(REPORT)}
          onLoadStart={() => setIsLoading(true)}
          onLoadEnd={() => setIsLoading(false)}
        />
        {isLoading && <LoadingView />}
      </View>
    </ScreenFrame>
  );
}
