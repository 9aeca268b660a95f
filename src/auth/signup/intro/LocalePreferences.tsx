import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { REGION_FLAGS } from '@/assets/vectors/regionFlags';
import { type RegionChoice, useSaveRegion } from '@/auth/welcome/region/useSaveRegion';
import { getCountryNameAndIcon, getLanguageShortName } from '@/localisation/catalogue';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, type PartialTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { localeAnalytics, type LocaleScreen } from './analytics';
import { LocaleSelector } from './LocaleSelector';
import { localeTestIds } from './testIds';

interface LocalePreferencesProps {
  /** For a strip on a surface of its own. */
  componentTheme?: PartialTheme;
  align?: ViewStyle['justifyContent'];
  screenType?: LocaleScreen;
  style?: StyleProp<ViewStyle>;
  /** Called after a change is saved. */
  onConfirm?: () => void;
  testID?: string;
}

/** The app's region and language, and the sheet that changes them. */
export function LocalePreferences({
  componentTheme,
  align = 'space-between',
  screenType = 'INTRO',
  style,
  onConfirm,
  testID = localeTestIds.CONTAINER,
}: LocalePreferencesProps) {
  const { appCountry, appLanguage, strings } = useLocale();
  const saveRegion = useSaveRegion();
  const styles = useStyles();
  // What is chosen but not saved. Each opening begins with what the app has.
  const [choice, setChoice] = useState<RegionChoice>();
  const current = { country: appCountry, language: appLanguage };
  const { country, language } = choice ?? current;
  const { name, icon } = getCountryNameAndIcon(appLanguage, appCountry);

  const open = () => {
    setChoice(current);
    logAnalytics(localeAnalytics.REGION_LANGUAGE_CLICKS(screenType));
  };
  const submit = () => {
    saveRegion({ country, language });
    setChoice(undefined);
    logAnalytics(localeAnalytics.REGION_AND_LANGUAGE_CLICKS(appCountry, appLanguage));
    onConfirm?.();
  };
  const change = (next: Partial<RegionChoice>) =>
    setChoice((last) => ({ ...current, ...last, ...next }));
  return (
    <ThemeProvider theme={componentTheme ?? inherited}>
      <View testID={testID} style={[styles.strip, { justifyContent: align }, style]}>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.text}>
          {interpolate(strings.general.change_region_text, { country: name })}
        </ZUITextView>
        <ZUITextButton
          icon={REGION_FLAGS[icon]}
          textVariant="Body2-Reg"
          showRipple={false}
          testID={localeTestIds.SELECTOR_CTA}
          onPress={open}
        >
          {getLanguageShortName(appLanguage)}
        </ZUITextButton>
      </View>
      <LocaleSelector
        componentTheme={componentTheme}
        visible={choice !== undefined}
        country={country}
        language={language}
        setCountry={(next) => change({ country: next })}
        setLanguage={(next) => change({ language: next })}
        onSubmit={submit}
        onDismiss={() => setChoice(undefined)}
      />
    </ThemeProvider>
  );
}

const inherited = {};

const useStyles = makeStyles(({ spacing }) => ({
  strip: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  text: { flexShrink: 1 },
}));
