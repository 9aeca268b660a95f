import {
  type CountryItem,
  type CountryListType,
  getAllOvraCountriesLocalized,
  getTopCountriesLocalized,
  selectAllowedCountriesList,
  selectGetAllCountryCodesLocalized,
} from '@/app/init/store/countrySelectors';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';

export interface CountryListProps {
  /** What the country is asked for: some countries are left out. */
  type?: CountryListType;
  /** In place of the app's own list. */
  customCountryList?: readonly CountryItem[];
  /** Values that are never offered. */
  excludeCountryList?: readonly string[];
  showAllCountries?: boolean;
  excludeAppCountry?: boolean;
  /** Dialling codes are chosen, not countries. */
  showCountryPhoneCode?: boolean;
}

/** What a country picker offers: the countries most chosen, and below them all others. */
export function useCountryList({
  type,
  customCountryList = [],
  excludeCountryList = [],
  showAllCountries = false,
  excludeAppCountry = false,
  showCountryPhoneCode = false,
}: CountryListProps) {
  const { appCountry } = useLocale();
  const all = useAppSelector(getAllOvraCountriesLocalized);
  const allowed = useAppSelector((state) => selectAllowedCountriesList(state, type));
  const most = useAppSelector((state) => getTopCountriesLocalized(state, type));
  const withPhoneCodes = useAppSelector(selectGetAllCountryCodesLocalized);

  const hasCustomList = customCountryList.length > 0;
  const isOffered = ({ code, value }: CountryItem) =>
    !excludeCountryList.includes(value) &&
    (hasCustomList || showAllCountries || !excludeAppCountry || code.toLowerCase() !== appCountry);
  /** Only some of the lists come with dialling codes. */
  const addPhoneCode = (country: CountryItem) => {
    const { phone_code } = country.phone_code
      ? country
      : (withPhoneCodes.find(({ code }) => code === country.code) ?? {});
    return phone_code ? [{ ...country, phone_code }] : [];
  };
  const complete = (countries: readonly CountryItem[]) => {
    const offered = countries.filter(isOffered);
    return showCountryPhoneCode ? offered.flatMap(addPhoneCode) : offered;
  };
  const isIn = (countries: readonly CountryItem[], { code }: CountryItem) =>
    countries.some((country) => country.code === code);

  const standard = showAllCountries ? all : allowed;
  const top = complete(most.filter((country) => !isIn(customCountryList, country)));
  const others = complete(hasCustomList ? customCountryList : standard);
  return { top, others: others.filter((country) => !isIn(top, country)) };
}
