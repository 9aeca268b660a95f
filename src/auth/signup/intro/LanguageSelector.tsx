import type { Country, Language } from '@/constants/countries';
import { getAvailableLanguageTexts } from '@/localisation/catalogue';
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { useTheme } from '@/ui/theme/useTheme';

import { LocaleOption } from './LocaleOption';
import { localeTestIds } from './testIds';

interface LanguageSelectorProps {
  appLanguage: Language;
  appCountry: Country;
  onPress: (field: 'languageCode', language: Language) => void;
}

/** The languages of a region. */
export function LanguageSelector({ appLanguage, appCountry, onPress }: LanguageSelectorProps) {
  const { spacing } = useTheme();
  const texts = useTranslations().settings_screen.setting_section.language_preferences;
  return (
    <RadioGroup
      aria-label={texts.screen_caption}
      testID={localeTestIds.LANGUAGE_SELECTOR}
      style={{ flexDirection: 'row', gap: spacing.s6 }}
    >
      {getAvailableLanguageTexts(appCountry).map(({ label, value }) => (
        <LocaleOption
          key={value}
          name={label}
          isSelected={value === appLanguage}
          onPress={() => onPress('languageCode', value)}
        />
      ))}
    </RadioGroup>
  );
}
