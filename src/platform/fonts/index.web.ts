import {useFonts} from 'expo-font';

const faces = {
  'OrvaneSans-Light': require('../../../assets/fonts/OrvaneSans-Light.ttf'),
  'OrvaneSans-Regular': require('../../../assets/fonts/OrvaneSans-Regular.ttf'),
  'OrvaneSans-Medium': require('../../../assets/fonts/OrvaneSans-Medium.ttf'),
  'OrvaneSans-Bold': require('../../../assets/fonts/OrvaneSans-Bold.ttf'),
  'OrvaneSans-ExtraBold': require('../../../assets/fonts/OrvaneSans-ExtraBold.ttf'),
  'OrvaneSans-BoldItalic': require('../../../assets/fonts/OrvaneSans-BoldItalic.ttf'),
};

/** Whether text may be drawn: once the faces have loaded, or have failed to, for another face is better than no app. */
export function useBrandFonts(): boolean {
  const [isLoaded, error] = useFonts(faces);
  return isLoaded || error !== null;
}
