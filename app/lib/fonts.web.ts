import { FontDisplay, loadAsync } from 'expo-font';

const faces = {
  'Roboto-Light': require('@expo-google-fonts/roboto/300Light/Roboto_300Light.ttf'),
  'Roboto-Regular': require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
  'Roboto-Medium': require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
  'Roboto-SemiBold': require('@expo-google-fonts/roboto/600SemiBold/Roboto_600SemiBold.ttf'),
  'Roboto-Bold': require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
  'Rubik-Regular': require('@expo-google-fonts/rubik/400Regular/Rubik_400Regular.ttf'),
};

/** Nothing waits for the files: the page is drawn at once, and the faces swap in as they arrive. */
export function loadFonts() {
  const sources = Object.entries(faces).map(([family, uri]) => [
    family,
    { uri, display: FontDisplay.SWAP },
  ]);
  loadAsync(Object.fromEntries(sources)).catch((error) => console.warn('Fonts', error));
}
