import { REGION_FLAGS } from '@/assets/vectors/regionFlags';
import type { Country, Language } from '@/constants/countries';
import { getAvailableCountries } from '@/localisation/catalogue';
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';

import { LocaleOption } from './LocaleOption';
import { localeTestIds } from './testIds';

interface CountrySelectorProps {
  appCountry: Country;
  appLanguage: Language;
  onPress: (field: 'countryCode', country: Country) => void;
}

/** The regions, named in the chosen language. */
export const CountrySelector = ({ appCountry, appLanguage, onPress }: CountrySelectorProps) => (
  <RadioGroup
    aria-label={useTranslations().general.new_change_region_text}
    testID={localeTestIds.COUNTRY_SELECTOR}
  >
    {getAvailableCountries(appLanguage).map(({ label, value }) => (
      <LocaleOption
        key={value}
        name={label.name}
        icon={REGION_FLAGS[label.icon]}
        isSelected={value === appCountry}
        onPress={() => onPress('countryCode', value)}
      />
    ))}
  </RadioGroup>
);
