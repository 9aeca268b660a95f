// Completes app.json with what a deployment sets, with the fonts, and with what Android's own files need.
const {
  AndroidConfig,
  CodeGenerator,
  withAndroidManifest,
  withMainActivity,
} = require('expo/config-plugins');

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

/**
 * Another text size leaves the app's screen as it is, since React Native follows it.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withTextSize = (app) =>
  withAndroidManifest(app, (file) => {
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(file.modResults);
    const changes = new Set(activity['android:configChanges']?.split('|'));
    activity['android:configChanges'] = [...changes.add('fontScale')].join('|');
    return file;
  });

const ANSWER_ONCE = `\
    // Made anew or opened from the recent apps, the screen is handed the link or message again that has opened it once.
    val isFromHistory = (intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = android.content.Intent()`;
const KEEP_NEWEST = `\
  // A link may come before the scripts listen. They ask for it as soon as they run.
  override fun onNewIntent(intent: android.content.Intent) {
    super.onNewIntent(intent)
    setIntent(intent)
  }
`;

/**
 * What opens the app is answered once.
 *
 * @param {import('expo/config').ExpoConfig} app
 */
const withLinks = (app) =>
  withMainActivity(app, (file) => {
    /** @param {string} tag @param {RegExp} anchor @param {string} newSrc */
    const insert = (tag, anchor, newSrc) => {
      const src = file.modResults.contents;
      const place = { src, tag, anchor, offset: 0, comment: '//' };
      file.modResults.contents = CodeGenerator.mergeContents({ ...place, newSrc }).contents;
    };
    insert('link-once', /super\.onCreate/, ANSWER_ONCE);
    insert('link-newest', /override fun onCreate/, KEEP_NEWEST);
    return file;
  });

/** @param {{ config: import('expo/config').ExpoConfig }} app */
module.exports = ({ config }) => ({
  ...config,
  android: { ...config.android, ...(googleServicesFile && { googleServicesFile }) },
  ...(url && {
    // The app looks for them itself: it has to know of one that it can't do without before that is fetched.
    updates: { url, checkAutomatically: 'ON_ERROR_RECOVERY' },
    runtimeVersion: { policy: 'appVersion' },
  }),
  plugins: [
    ...(config.plugins ?? []),
    ['expo-font', { android: { fonts }, ios: { fonts: files } }],
    withTextSize,
    withLinks,
  ],
});
