import { View } from 'react-native';

import type { InputThemeKey } from '@/forms-charts/form/adapters/inputThemes';
import {
  SelectCountryDropdown,
  type SelectCountryDropdownProps,
} from '@/forms-charts/inputs/SelectCountryDropdown';
import { useTranslations } from '@/localisation/context';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { useOlderFrame } from './OlderFrame';

type CountryInputWithLabelProps = Omit<SelectCountryDropdownProps, 'theme'> & {
  theme?: InputThemeKey;
};

/** The country of a home, which begins the address in the older forms. */
export function CountryInputWithLabel({ theme, ...field }: CountryInputWithLabelProps) {
  const texts = useTranslations().personal_detail_screen;
  const { isEnabled } = useFeatureToggle();
  const look = useOlderFrame(theme);
  return (
    <>
      <View style={{ gap: spacing.xxxs, marginBottom: spacing.s }}>
        <AppText role="heading" variant="subtitle2" color={look.colors.B01}>
          {texts.residential_address_caption}
        </AppText>
        {isEnabled('showLanguageDisclaimer') && (
          <AppText variant="caption1" color={look.colors.B03}>
            {texts.residential_address_disclaimer_text}
          </AppText>
        )}
      </View>
      <SelectCountryDropdown {...field} theme={look} />
    </>
  );
}
