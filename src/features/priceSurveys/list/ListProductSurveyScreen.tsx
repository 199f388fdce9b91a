import { View } from 'react-native';

import { Fab } from '@/components/buttons/Fab';
import { BarFrame } from '@/components/frame/BarFrame';
import { Icon } from '@/components/icons/Icon';
import { PagedList } from '@/components/lists/PagedList';
import { usePagedList } from '@/components/lists/usePagedList';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { GUIDE_MARKET_PRICE } from '@/features/help/shared/guides/GUIDE_MARKET_PRICE';
import { useOverlay } from '@/navigation/useOverlay';
import { useSubmit } from '@/navigation/useSubmit';
import { actions } from '@/store/actions';
import { useAppDispatch } from '@/store/hooks';

import { removeSurvey } from '../changeSurvey';
import type { ProductResearch } from '../ProductResearch';
import { GetProductsSurveyApi } from '../productResearchApi';
import { ProductSurveyRow } from './ProductSurveyRow';

/** The prices that the employee has written down at competitors' shelves. */
export function ListProductSurveyScreen() {
  const surveys = usePagedList<ProductResearch>({
    loadPage: GetProductsSurveyApi,
    isShown: ({ product }) => product != null,
  });
  const { ask } = useOverlay();
  const submit = useSubmit();
  const dispatch = useAppDispatch();

  const add = () =>
    dispatch(
      actions.navScanProductScreen({
        onSelectProduct: (product) =>
          dispatch(actions.navSetPriceProductSurveyScreen({ product, onAddNewProduct: surveys.refresh })),
      }),
    );

  const remove = ({ db_id: id }: ProductResearch) =>
    ask({
      message: 'Bạn có chắc chắn xóa sản phẩm này ?',
      no: 'Hủy',
      onYes: () =>
        void submit({
          send: () => removeSurvey(id),
          onSent: () => surveys.removeRow(id),
          onFailed: surveys.refresh,
        }),
    });

  return (
    <BarFrame
      title="Danh Sách Sản Phẩm"
      guide={GUIDE_MARKET_PRICE}
      rightView={
        <View style={{ paddingHorizontal: pageInset }}>
          <Icon materialIcon="disc" size={24} color={Colors.white} />
        </View>
      }
    >
      <PagedList
        source={surveys}
        emptyIcon="storefront-outline"
        emptyText="Bạn chưa có sản phẩm nào"
        renderItem={(survey) => (
          <ProductSurveyRow
            survey={survey}
            onPress={() =>
              dispatch(
                actions.navEditPriceProductSurveyScreen({ item: survey, onAddNewProduct: surveys.refresh }),
              )
            }
            onRemove={() => remove(survey)}
          />
        )}
      />
      <Fab icon="plus" label="Thêm khảo sát giá" onPress={add} />
    </BarFrame>
  );
}
