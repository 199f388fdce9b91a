import { Card } from '@/components/Card';
import { BarButton } from '@/components/frame/BarButton';
import { BarFrame } from '@/components/frame/BarFrame';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { Text } from '@/components/Text';
import { useRoute } from '@/navigation/useRoute';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

const ROWS = 6;

/** A drawing of a list of locations: it always has the same rows. */
export function LocationListSampleScreen() {
  const { goBack } = useRoute<'LocationListSampleScreen'>();
  const dispatch = useAppDispatch();
  return (
    <BarFrame title="Danh sách vị trí" rightView={<BarButton text="Scan" onPress={goBack} />}>
      <ScrollBody>
        {Array.from({ length: ROWS }, (_, index) => (
          <Card
            key={index}
            onPress={() => dispatch(actions.navChangeScreen({ screenName: 'TAB_STOCK_LOCATION_WH_SCREEN' }))}
          >
            <Text>Ten san pham</Text>
          </Card>
        ))}
      </ScrollBody>
    </BarFrame>
  );
}
