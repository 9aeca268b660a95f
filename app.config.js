// Completes app.json with what a deployment sets, and with the fonts.

const FONTS = {
  'Montserrat-Regular': 'montserrat/400Regular/Montserrat_400Regular',
  'Montserrat-Medium': 'montserrat/500Medium/Montserrat_500Medium',
  'Montserrat-SemiBold': 'montserrat/600SemiBold/Montserrat_600SemiBold',
  'Montserrat-Bold': 'montserrat/700Bold/Montserrat_700Bold',
  'PTSerif-Regular': 'pt-serif/400Regular/PTSerif_400Regular',
  'PTSerif-Bold': 'pt-serif/700Bold/PTSerif_700Bold',
  'PTSerif-Italic': 'pt-serif/400Regular_Italic/PTSerif_400Regular_Italic',
};
const fonts = Object.entries(FONTS).map(([fontFamily, file]) => {
  const path = `@expo-google-fonts/${file}.ttf`;
  return { fontFamily, fontDefinitions: [{ path, weight: 400 }] };
});
// An iPhone finds them by the names that they have themselves, which are the same.
const files = fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path));

const { EXPO_PUBLIC_GOOGLE_SERVICES_FILE: googleServicesFile, EXPO_PUBLIC_CODE_UPDATES_URL: url } =
  process.env;

/** @param {{ config: import('expo/config').ExpoConfig }} app */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, ...(googleServicesFile && { googleServicesFile }) },
  ...(url && { updates: { url }, runtimeVersion: { policy: 'appVersion' } }),
  plugins: [
    ...(config.plugins ?? []),
    ['expo-font', { android: { fonts }, ios: { fonts: files } }],
  ],
});
