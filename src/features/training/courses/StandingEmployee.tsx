import Svg, { Circle, Path } from 'react-native-svg';

import { Colors } from '@/config/theme/Colors';

/** A pharmacist in a white coat, with a clipboard. */
export const StandingEmployee = () => (
  <Svg
    width={130}
    height={380}
    viewBox="0 0 65 190"
    fill={Colors.white}
    stroke={Colors.primaryKeyColor}
    strokeWidth={1.5}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Path d="M23 118h19l-1 60h-7l-1.5-46-1.5 46h-7z" fill={Colors.primaryKeyColor} />
    <Path
      d="M23 178h8v6H18c0-3 2-5 5-6zM42 178h-8v6h13c0-3-2-5-5-6z"
      fill={Colors.dark}
      stroke={Colors.dark}
    />
    <Path d="M27 36h11v10l-5.5 5-5.5-5z" fill="#f6cfae" />
    <Path d="M27 44l-11 4c-4 2-5 5-5.5 9L7 92h8l4-26-2 62h31l-2-62 4 26h8l-3.5-35c-.5-4-1.5-7-5.5-9l-11-4-5.5 7z" />
    <Path d="M32.5 51v77M27 44l5.5 7L38 44M36 68h7v6h-7z" fill="none" />
    <Path d="M39.5 69.5v3M38 71h3" stroke={Colors.green} />
    <Path d="M7 92h8v6a4 4 0 0 1-8 0zM50 92h8v6a4 4 0 0 1-8 0z" fill="#f6cfae" />
    <Path d="M2 92h14v20H2z" fill={Colors.blue_5} />
    <Path d="M5 98h8M5 102h8M5 106h5" />
    <Circle cx={32.5} cy={24} r={13} fill="#f6cfae" />
    <Path
      d="M19.5 25c-2-12 4-19 13-19s15 7 13 19c-2-6-5-9-8-10-5 3-12 3-15 3-2 2-3 4-3 7z"
      fill={Colors.dark}
      stroke={Colors.dark}
    />
    <Path d="M28 26v.1M37 26v.1M29 31c2 2 5 2 7 0" fill="none" />
  </Svg>
);
