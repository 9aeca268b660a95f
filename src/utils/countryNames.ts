import type { CountryEntry } from '@/app/init/initPayload';

/** The display name of a country that is given by its code or its English name. */
export function getCountryNameWithCountryCode(
  country: string | undefined,
  countries: Record<string, CountryEntry>,
): string {
  const wanted = country?.toLowerCase();
  if (!country || !wanted) return '';
  const [, entry] =
    Object.entries(countries).find(
      ([code, { country: name }]) => code.toLowerCase() === wanted || name.toLowerCase() === wanted,
    ) ?? [];
  return entry?.localeData?.countryName ?? entry?.country ?? country;
}

/** Cities that are countries, such as Singapore, come as their country's code; others as typed. @alias */
export const getCityNameWithCountryCode = getCountryNameWithCountryCode;
