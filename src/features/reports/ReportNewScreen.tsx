import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { graphql } from 'relay-runtime';

import type { BiReportQuery } from '@/__generated__/BiReportQuery.graphql';
import { Button } from '@/components/buttons/Button';
import { Card } from '@/components/Card';
import { BarFrame } from '@/components/frame/BarFrame';
import { PagedList } from '@/components/lists/PagedList';
import { SearchField } from '@/components/lists/SearchField';
import { usePagedQuery } from '@/components/lists/usePagedQuery';
import { ImageProgress } from '@/components/media/ImageProgress';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { FontSizes } from '@/config/theme/Fonts';
import { Corners } from '@/config/theme/Shapes';
import { GUIDE_REPORT } from '@/features/help/shared/guides/GUIDE_REPORT';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';
import type { RowOf } from '@/store/kit/RowOf';

import { embeddedReport } from './reportAddresses';

const biReportQuery = graphql`
  query BiReportQuery($page: Int, $limit: Int, $id: Int, $name_like: String) {
    biReport(page: $page, limit: $limit, id: $id, name_like: $name_like) {
      id
      db_id
      name
      bi_id
      section
      description
      instruction
      image
      biDataset {
        id
        db_id
        name
        bi_id
        description
      }
    }
  }
`;

/** The reports of the back office that the employee may read. */
export function ReportNewScreen() {
  const [name, setName] = useState('');
  const reports = usePagedQuery<BiReportQuery>(biReportQuery, { name_like: name }, { limit: 10 });
  return (
    <BarFrame title="Reports" guide={GUIDE_REPORT}>
      <SearchField
        placeholder="Chạm để tìm kiếm"
        delay={null}
        value={name}
        onSearch={(text) => (text === name ? reports.refresh() : setName(text))}
      />
      <PagedList
        source={reports}
        emptyText={name ? 'Không tìm thấy kết quả' : 'Không có báo cáo nào'}
        renderItem={(report) => <ReportNewItem report={report} />}
      />
    </BarFrame>
  );
}

function ReportNewItem({ report: { db_id, name, image } }: { report: RowOf<BiReportQuery, 'biReport'> }) {
  const dispatch = useAppDispatch();
  const data = { uri: embeddedReport(db_id), title: name ?? '' };
  return (
    <Card>
      <ImageProgress source={{ uri: image }} type="request" style={styles.picture} />
      <Text face="bold" size={FontSizes.h18} color={Colors.dark}>
        {name}
      </Text>
      <Button
        text="Chi tiết"
        onPress={() => dispatch(actions.navChangeScreen({ screenName: 'WEB_VIEW_SCREEN', data }))}
      />
    </Card>
  );
}

const styles = StyleSheet.create({ picture: { height: 120, borderRadius: Corners.control } });
