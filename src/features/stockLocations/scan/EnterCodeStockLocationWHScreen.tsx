import { useEffect, useRef, useState } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { FootBar } from '@/components/frame/FootBar';
import { ScrollBody } from '@/components/frame/ScrollBody';
import { InputTitle } from '@/components/inputs/InputTitle';
import { useRoute } from '@/navigation/useRoute';
import { useAppSelector } from '@/store/hooks';

interface Props {
  /** Gives whether the product was found there: then the next package begins. */
  onCheck: (codeProduct: string, codePosition: string) => Promise<boolean>;
  /** A dialog lies over the form. */
  isCovered: boolean;
}

/** What is typed by a handset replaces what stands in the field. */
const field: TextInputProps = {
  autoCorrect: false,
  autoCapitalize: 'none',
  returnKeyType: 'done',
  selectTextOnFocus: true,
};

/** Takes the codes of a package and of its shelf, typed by hand or by a scanner handset. */
export function EnterCodeStockLocationWHScreen({ onCheck, isCovered }: Props) {
  const [codeProduct, setCodeProduct] = useState('');
  const [codePosition, setCodePosition] = useState('');
  const product = useRef<TextInput>(null);
  const position = useRef<TextInput>(null);
  const awaited = useRef(product);
  const { isOnTop } = useRoute();
  const hasOverlay = useAppSelector(({ app }) => app.showLoading || app.busy.length > 0);
  const isFree = isOnTop && !hasOverlay && !isCovered;

  useEffect(() => {
    if (!isFree) return;
    // A field that has the focus already would not mark its text.
    awaited.current.current?.blur();
    awaited.current.current?.focus();
  }, [isFree]);

  async function send() {
    awaited.current = codeProduct ? position : product;
    if (await onCheck(codeProduct, codePosition)) awaited.current = product;
  }

  return (
    <>
      <ScrollBody>
        <InputTitle
          ref2={product}
          title="Thông tin gói hàng"
          value={codeProduct}
          onChangeText={setCodeProduct}
          inputProps={{
            ...field,
            placeholder: 'Nhập thông tin gói hàng',
            submitBehavior: 'submit',
            onSubmitEditing: () => position.current?.focus(),
          }}
        />
        <InputTitle
          ref2={position}
          title="Thông tin vị trí"
          value={codePosition}
          onChangeText={setCodePosition}
          inputProps={{ ...field, placeholder: 'Nhập vị trí', onSubmitEditing: () => void send() }}
        />
      </ScrollBody>
      <FootBar>
        <Button text="Gửi" onPress={() => void send()} />
      </FootBar>
    </>
  );
}
