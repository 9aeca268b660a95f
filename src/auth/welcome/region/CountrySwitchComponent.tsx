import { Platform, View } from 'react-native';

import { getCountryNameAndIcon } from '@/localisation/catalogue';
import { useLocale } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { surfaces } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';

const testIds = addPackage({ CHANGE_REGION_TEXT: 'selector_cta' });

/** What the bar stands on. */
export type SwitchVariant = 'dark' | 'light';

interface CountrySwitchComponentProps {
  /** The region's flag. */
  icon?: IconSource;
  /** The short name of the language. */
  language: string;
  onPress: () => void;
  variant?: SwitchVariant;
}

export function CountrySwitchComponent({
  icon,
  language,
  onPress,
  variant = 'dark',
}: CountrySwitchComponentProps) {
  const { appCountry, appLanguage, strings } = useLocale();
  const label = strings.general.new_change_region_text;
  const { name } = getCountryNameAndIcon(appLanguage, appCountry);
  const isDark = variant === 'dark';
  const theme = isDark ? darkTheme : undefined;
  const { colors } = useTheme(theme);
  const styles = useStyles({ theme });
  return (
    <AnimatedRipple
      role="button"
      // Who speaks to the phone says the words that show, so they come first.
      aria-label={`${label}: ${language}, ${name}`}
      scaleOnPress={false}
      onPress={onPress}
      style={[styles.bar, { backgroundColor: isDark ? surfaces.welcome : colors.B06 }]}
    >
      <ZUITextView testID={testIds.CHANGE_REGION_TEXT} color={isDark ? 'B04' : 'B03'} theme={theme}>
        {`${label}:`}
      </ZUITextView>
      <ZUIIcon source={icon} size={20} />
      <View style={styles.divider} />
      <ZUITextView color={isDark ? 'B02' : 'B03'} theme={theme}>
        {language}
      </ZUITextView>
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    paddingTop: spacing.s3,
    paddingBottom: Platform.OS === 'ios' ? spacing.s8 : spacing.s3,
  },
  divider: { width: 1, height: 20, backgroundColor: colors.neutralOutline },
}));
