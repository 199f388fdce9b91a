import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { CodeInput } from '@/components/inputs/CodeInput';
import { useScanStop } from '@/components/media/useScanStop';
import { useRoute } from '@/navigation/useRoute';

interface Props {
  /** Gives whether the product was found there: then the next package begins. */
  onCheck: (codeProduct: string, codePosition: string) => Promise<boolean>;
  /** A dialog lies over the form. */
  isCovered: boolean;
}

/** Takes the codes of a package and of its shelf, typed by hand or by a scanner handset. */
export function EnterCodeStockLocationWHScreen({ onCheck, isCovered }: Props) {
  const [awaited, setAwaited] = useState<'product' | 'position'>('product');
  const { isOnTop } = useRoute();
  const isStopped = useScanStop(isCovered);
  const isFree = isOnTop && !isStopped;

  const [codes, setCodes] = useState({ product: '', position: '' });
  async function send(code: string) {
    setAwaited(codes.product ? 'position' : 'product');
    if (await onCheck(codes.product, code)) setAwaited('product');
  }

  return (
    <>
      <ScrollBody>
        <CodeInput
          title="Thông tin gói hàng"
          value={codes.product}
          onChangeText={(product) => setCodes((last) => ({ ...last, product }))}
          isAwaited={isFree && awaited === 'product'}
          onCode={() => setAwaited('position')}
          onFocus={() => setAwaited('product')}
          inputProps={{ placeholder: 'Nhập thông tin gói hàng', returnKeyType: 'done', blurOnSubmit: false }}
        />
        <CodeInput
          title="Thông tin vị trí"
          value={codes.position}
          onChangeText={(position) => setCodes((last) => ({ ...last, position }))}
          isAwaited={isFree && awaited === 'position'}
          onCode={(code) => void send(code)}
          onFocus={() => setAwaited('position')}
          inputProps={{ placeholder: 'Nhập vị trí', returnKeyType: 'done' }}
        />
      </ScrollBody>
      <FootBar>
        <Button text="Gửi" onPress={() => void send(codes.position)} />
      </FootBar>
    </>
  );
}
