/*
 * Shows a camera scanner and, once a code is read, a dialog for that code. The scanner is given a
 * promise for each code, and its `end` is kept in state beside the code until the dialog closes.
 */
import { useState } from 'react';

import { ScreenFrame } from '@/components/frame/ScreenFrame';
import { ScannerFrame } from '@/components/media/ScannerFrame';
import { GUIDE_VOUCHER } from '@/features/help/shared/guides/GUIDE_VOUCHER';

import { VoucherDialog } from './VoucherDialog';

interface Scan {
  code: string;
  /** Lets the scanner read on. */
  end: () => void;
}

/** Activates customers' vouchers, one after the other. */
export function VoucherScanScreen() {
  const [scan, setScan] = useState<Scan | null>(null);
  return (
    <ScreenFrame title="Scan voucher" guide={GUIDE_VOUCHER}>
      <ScannerFrame
        alwaysCamera
        hint="Hướng camera vào mã vạch hoặc QR"
        onCode={(code) => new Promise<void>((end) => setScan({ code, end }))}
      />
      {scan ? (
        <VoucherDialog
          code={scan.code}
          onClose={() => {
            // Resolves the promise the scanner holds; clearing the state alone would leave it
            // pending.
            scan.end();
            setScan(null);
          }}
        />
      ) : null}
    </ScreenFrame>
  );
}
