import type { ComponentProps } from 'react';

import { ScannerFrame } from './ScannerFrame';

type Props = Pick<
  ComponentProps<typeof ScannerFrame>,
  'title' | 'hint' | 'otherWay' | 'onCode' | 'onBlankCode'
>;

/** The camera of a warehouse screen: it reads one code for each press on its button, also on a scanner handset. */
export const ScanPanel = ({
  hint = 'Hướng camera vào Barcode để kiểm tra thông tin gói hàng',
  onCode,
  ...panel
}: Props) => (
  <ScannerFrame
    alwaysCamera
    startsByHand
    hint={hint}
    onCode={(code, read) => onCode(code.trim(), read)}
    {...panel}
  />
);
