import { useState } from 'react';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useCodeInput } from '@/components/inputs/useCodeInput';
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
  const product = useCodeInput({
    value: codes.product,
    onChangeText: (code) => setCodes((last) => ({ ...last, product: code })),
    isAwaited: isFree && awaited === 'product',
    onCode: () => setAwaited('position'),
    onFocus: () => setAwaited('product'),
  });
  const position = useCodeInput({
    value: codes.position,
    onChangeText: (code) => setCodes((last) => ({ ...last, position: code })),
    isAwaited: isFree && awaited === 'position',
    onCode: (code) => void send(code),
    onFocus: () => setAwaited('position'),
  });

  async function send(code: string) {
    setAwaited(codes.product ? 'position' : 'product');
    if (await onCheck(codes.product, code)) setAwaited('product');
  }

  return (
    <>
      <ScrollBody>
        <InputTitle
          ref2={product.input}
          title="Thông tin gói hàng"
          inputProps={{
            ...product.props,
            placeholder: 'Nhập thông tin gói hàng',
            returnKeyType: 'done',
            blurOnSubmit: false,
          }}
        />
        <InputTitle
          ref2={position.input}
          title="Thông tin vị trí"
          inputProps={{
            ...position.props,
            placeholder: 'Nhập vị trí',
            returnKeyType: 'done',
          }}
        />
      </ScrollBody>
      <FootBar>
        <Button text="Gửi" onPress={() => void send(codes.position)} />
      </FootBar>
    </>
  );
}
