import { Nunito_300Light } from '@expo-google-fonts/nunito/300Light';
import { Nunito_300Light_Italic } from '@expo-google-fonts/nunito/300Light_Italic';
import { Nunito_400Regular } from '@expo-google-fonts/nunito/400Regular';
import { Nunito_500Medium } from '@expo-google-fonts/nunito/500Medium';
import { Nunito_600SemiBold } from '@expo-google-fonts/nunito/600SemiBold';
import { Nunito_700Bold } from '@expo-google-fonts/nunito/700Bold';

import { Fonts } from './Fonts';

export const fontFiles = {
  [Fonts.bold]: Nunito_700Bold,
  [Fonts.regular]: Nunito_400Regular,
  [Fonts.medium]: Nunito_500Medium,
  [Fonts.light]: Nunito_300Light,
  [Fonts.demiBold]: Nunito_600SemiBold,
  [Fonts.lightItalic]: Nunito_300Light_Italic,
};
