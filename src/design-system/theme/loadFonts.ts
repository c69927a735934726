import { AlbertSans_300Light } from '@expo-google-fonts/albert-sans/300Light';
import { AlbertSans_400Regular } from '@expo-google-fonts/albert-sans/400Regular';
import { AlbertSans_400Regular_Italic } from '@expo-google-fonts/albert-sans/400Regular_Italic';
import { AlbertSans_500Medium } from '@expo-google-fonts/albert-sans/500Medium';
import { AlbertSans_700Bold } from '@expo-google-fonts/albert-sans/700Bold';
import { AlbertSans_800ExtraBold_Italic } from '@expo-google-fonts/albert-sans/800ExtraBold_Italic';
import { loadAsync } from 'expo-font';
import { fonts, headerFont } from './fonts';

/** Await this before the first text is drawn. Never rejects: without its typeface the app is still readable. */
export const loadFonts = (): Promise<void> =>
  loadAsync({
    [fonts.light.fontFamily]: AlbertSans_300Light,
    [fonts.regular.fontFamily]: AlbertSans_400Regular,
    [fonts.medium.fontFamily]: AlbertSans_500Medium,
    [fonts.bold.fontFamily]: AlbertSans_700Bold,
    [headerFont]: AlbertSans_700Bold,
    [fonts.regularItalic.fontFamily]: AlbertSans_400Regular_Italic,
    [fonts.heavy.fontFamily]: AlbertSans_800ExtraBold_Italic,
  }).catch(() => undefined);
