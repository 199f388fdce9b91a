import { useEffect, useState } from 'react';

import { BarFrame } from '@/components/frame/BarFrame';
import { listOfQuery } from '@/components/lists/listOfQuery';
import { RowList } from '@/components/lists/RowList';
import { SearchField } from '@/components/lists/SearchField';
import { EmptyView } from '@/components/states/EmptyView';
import { Text } from '@/components/Text';
import { Colors } from '@/config/theme/Colors';
import { pageInset } from '@/config/theme/Shapes';
import { useCallQuery } from '@/data/useCallQuery';

import { ProductRow, type ListedProduct } from './ProductRow';

interface Props<Product> {
  /** Asks for the products that a text may mean: `searchCatalogue`, or a service of the feature's own. */
  search: (text: string) => Promise<readonly Product[]>;
  /** Gets the one that was pressed. The screen is still open. */
  onPick: (product: Product) => void;
  title?: string;
  hint?: string;
  /** How long a pause in typing starts the search, in milliseconds. */
  delay?: number;
  hasPictures?: boolean;
  /** Lists what there is before anything is typed. */
  listsAll?: boolean;
  /** Said below the products found, where the service doesn't give all. */
  moreText?: string;
  /** False leaves the keyboard down. */
  autoFocus?: boolean;
}

/** A screen that finds a product by its name or SKU while that is being typed. */
export function ProductSearch<Product extends ListedProduct>({
  search,
  onPick,
  title = 'Tìm kiếm Sản phẩm',
  hint = 'Nhập sku hoặc tên sản phẩm',
  delay = 300,
  hasPictures = false,
  listsAll = false,
  moreText,
  autoFocus = true,
}: Props<Product>) {
  const blank = listsAll ? '' : null;
  /** With null, nothing is asked for. */
  const [text, setText] = useState<string | null>(blank);
  const [searched, setSearched] = useState(text);
  useEffect(() => {
    const timer = setTimeout(() => setSearched(text), delay);
    return () => clearTimeout(timer);
  }, [text, delay]);

  const found = useCallQuery(async () => (searched === null ? null : search(searched)), { searched });
  // What was found for the former text would be taken for the new one's.
  const answer =
    text === searched ? found : { ...found, data: undefined, error: undefined, isLoading: text !== null };
  return (
    <BarFrame title={title}>
      <SearchField
        value={text ?? ''}
        onSearch={(typed) => setText(typed.trim() ? typed : blank)}
        onClear={() => setText(null)}
        placeholder={hint}
        delay={0}
        autoFocus={autoFocus}
      />
      {text === null ? (
        <EmptyView icon="magnify" text="Tìm theo tên hoặc mã SKU của sản phẩm" />
      ) : (
        <RowList
          source={{ ...listOfQuery(answer, answer.data), keyOf: ({ erp_sku }) => erp_sku }}
          emptyText="Không tìm thấy sản phẩm"
          emptyIcon="magnify"
          footer={
            moreText ? (
              <Text color={Colors.warm_grey} style={{ padding: pageInset }}>
                {moreText}
              </Text>
            ) : undefined
          }
          renderItem={(product) => (
            <ProductRow product={product} hasPicture={hasPictures} onPress={() => onPick(product)} />
          )}
        />
      )}
    </BarFrame>
  );
}
