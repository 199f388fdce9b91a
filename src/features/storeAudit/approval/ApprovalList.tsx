import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { IconButton } from '@/components/buttons/IconButton';
import { BackButton } from '@/components/frame/BackButton';
import { FootBar } from '@/components/frame/FootBar';
import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { CheckBox } from '@/components/inputs/CheckBox';
import { PagedList } from '@/components/lists/PagedList';
import { useTicks } from '@/components/lists/useTicks';
import { COUNTED } from '@/config/auditStatus';
import { Colors } from '@/config/theme/Colors';
import { useOverlay } from '@/navigation/useOverlay';
import { useAppSelector } from '@/store/hooks';
import type { StoreAudit } from '@/store/stockCount/checksumNewSlice';

import type { AuditFilter } from '../shared/AuditFilter';
import { AuditProductCard } from '../shared/AuditProductCard';
import { auditStateOf } from '../shared/auditStateOf';
import { SkuSearch } from '../shared/SkuSearch';
import { useAuditProducts, type ListedProduct } from '../shared/useAuditProducts';
import { useOpenAuditProduct } from '../shared/useOpenAuditProduct';
import { useApproval } from './useApproval';

interface Props {
  title: string;
  audit: StoreAudit | null | undefined;
  firstFilter: AuditFilter;
  /** Only products that have been counted. */
  isCounted?: boolean;
  /** Stands in place of the products. */
  instead?: ReactNode;
  /** A further button at the foot. */
  children?: ReactNode;
}

/** The products of the current audit for whoever approves their differences: one by one, or those that are ticked. */
export function ApprovalList({ title, audit, firstFilter, isCounted = false, instead, children }: Props) {
  const [filter, setFilter] = useState(firstFilter);
  const products = useAuditProducts(filter, { is_supervisor: isCounted, skip: !audit });
  const [isTicking, setIsTicking] = useState(false);
  const ticks = useTicks(products.edition);
  const ticked = products.rows.filter((product) => ticks.has(product.db_id) && canBeApproved(product));
  const openProduct = useOpenAuditProduct();
  const { notice } = useOverlay();
  const approve = useApproval(
    useAppSelector(({ user }) => user.store),
    (count) => {
      ticks.clear();
      notice(`Đã duyệt ${count} sản phẩm`);
    },
  );

  return (
    <ScreenFrame
      title={title}
      rightView={
        <View style={styles.buttons}>
          <IconButton
            materialIcon="check-all"
            size={30}
            label="Chọn nhiều"
            color={isTicking ? Colors.primaryKeyColor : Colors.warm_grey}
            onPress={() => setIsTicking(!isTicking)}
          />
          <BackButton materialIcon="close" size={30} color={Colors.charcoal_grey} />
        </View>
      }
    >
      {/* Typed into before the audit is known, it would be emptied by that. */}
      {audit ? (
        <SkuSearch audit={audit} filter={filter} onFilter={setFilter} isCheckSumLost={isCounted} />
      ) : null}
      {instead ?? (
        <PagedList
          source={products}
          emptyText="Không có sản phẩm"
          renderItem={(product) => (
            <AuditProductCard
              product={product}
              state={product}
              onPress={() =>
                void openProduct(
                  { product_id: product.db_id },
                  { screenOf: () => 'PRODUCT_DETAIL_ADMIN_SCREEN', listed: product },
                )
              }
              side={
                // What is about to be approved stays in sight.
                (isTicking || ticks.has(product.db_id)) && canBeApproved(product) ? (
                  <CheckBox
                    label={`Chọn ${product.name ?? 'sản phẩm'}`}
                    value={ticks.has(product.db_id)}
                    onValueChange={() => ticks.toggle(product.db_id)}
                  />
                ) : undefined
              }
            />
          )}
        />
      )}
      <FootBar>
        {children}
        <Button
          text={ticked.length > 0 ? `Duyệt nhiều (${ticked.length})` : 'Duyệt nhiều'}
          color={Colors.green_25_172_0}
          disabled={ticked.length === 0 || !(isTicking || isCounted)}
          onPress={() => approve(ticked.map((product) => ({ ...product, product_id: product.db_id })))}
        />
      </FootBar>
    </ScreenFrame>
  );
}

const canBeApproved = (product: ListedProduct) => auditStateOf(product).status === COUNTED;

const styles = StyleSheet.create({ buttons: { flexDirection: 'row' } });
