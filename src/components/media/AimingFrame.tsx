import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';

/** The four corners of a square, between which a code is aimed; smaller where there is less room. */
export const AimingFrame = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 0 100 100" style={{ maxWidth: '100%', maxHeight: '100%' }}>
    <Path
      d="M2 20V8a6 6 0 0 1 6-6h12M80 2h12a6 6 0 0 1 6 6v12M98 80v12a6 6 0 0 1-6 6H80M20 98H8a6 6 0 0 1-6-6V80"
      fill="none"
      stroke={Colors.white}
      strokeWidth={400 / size}
      strokeLinecap="round"
    />
  </Svg>
);
