import { useNavigationState } from '@react-navigation/native';
import { lazy, Suspense, useState } from 'react';

import { REGION_FLAGS } from '@/assets/vectors/regionFlags';
import type { Country, Language } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import {
  getAvailableCountries,
  getCountryNameAndIcon,
  getLanguageShortName,
  getSupportedLanguage,
} from '@/localisation/catalogue';
import { useLocale } from '@/localisation/context';
import { getProductOfRegion } from '@/localisation/regions';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';
import { resetVan, setUserFlag } from '@/store/user/slice';

import { COUNTRY_SWITCH_EVENTS } from './analytics';
import { CountrySwitchComponent, type SwitchVariant } from './CountrySwitchComponent';

const CountrySwitchModal = lazy(async () => ({
  default: (await import('./CountrySwitchModal')).CountrySwitchModal,
}));

interface Choice {
  country: Country;
  language: Language;
}

/** The app's region and language before login: a bar, and the sheet that changes them. */
export function CountrySwitchContainer({ variant }: { variant?: SwitchVariant }) {
  const dispatch = useAppDispatch();
  const { appCountry, appLanguage, setAppLocale } = useLocale();
  const lastProduct = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.LAST_VISITED_PRODUCT),
  );
  const routeName = useNavigationState(({ routes }) => routes.at(-1)?.name);
  const [isOpen, setOpen] = useState(false);
  // Nothing before the first opening, so that the sheet loads only then.
  const [choice, setChoice] = useState<Choice>();
  const current = { country: appCountry, language: appLanguage };

  const open = () => {
    setChoice(current);
    setOpen(true);
    logAnalytics(COUNTRY_SWITCH_EVENTS.changeRegionClick(routeName));
  };

  const save = ({ country, language }: Choice) => {
    setAppLocale({
      countryCode: country,
      languageCode: language,
      onSuccess: () => {
        dispatch(resetVan());
        const value = getProductOfRegion(country, lastProduct ?? undefined);
        if (value && value !== lastProduct) {
          dispatch(setUserFlag({ flag: UserFlags.LAST_VISITED_PRODUCT, value }));
        }
      },
    });
    setOpen(false);
    logAnalytics(COUNTRY_SWITCH_EVENTS.saveRegionClick(routeName, country, language));
  };

  return (
    <>
      <CountrySwitchComponent
        variant={variant}
        icon={REGION_FLAGS[getCountryNameAndIcon(appLanguage, appCountry).icon]}
        language={getLanguageShortName(appLanguage)}
        onPress={open}
      />
      {choice && (
        <Suspense fallback={null}>
          <CountrySwitchModal
            isVisible={isOpen}
            onDismiss={() => setOpen(false)}
            onSubmit={() => save(choice)}
            countries={getAvailableCountries(choice.language)}
            selectedCountry={choice.country}
            selectedLanguage={choice.language}
            setCountry={(country) =>
              setChoice({ country, language: getSupportedLanguage(choice.language, country) })
            }
            setLanguage={(language) => setChoice({ ...choice, language })}
          />
        </Suspense>
      )}
    </>
  );
}
