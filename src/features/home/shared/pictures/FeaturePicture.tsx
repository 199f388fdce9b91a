import Svg, { Path } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';

import { pictures, type PictureName } from './pictures';

interface Props {
  icon: PictureName;
  size?: number;
}

export function FeaturePicture({ icon, size = 45 }: Props) {
  const [body, lines] = pictures[icon];
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      fill="none"
      stroke={Colors.primaryKeyColor}
      strokeWidth={1.3}
      strokeLinecap="round"
      strokeLinejoin="round"
    >
      <Path d={body} fill={Colors.blue_5} />
      {lines ? <Path d={lines} /> : null}
    </Svg>
  );
}
