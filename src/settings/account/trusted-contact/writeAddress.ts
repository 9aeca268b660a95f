import type { TrustedContact } from '@/store/user/records';

/** In one line. A city that is its own country stands there once, before its postal code. */
export function writeAddress({
  streetAddress,
  city,
  state,
  postalCode,
  country,
}: NonNullable<TrustedContact['address']>): string {
  const places = [...new Set([city, state])].filter(Boolean);
  const last = [places.pop(), postalCode].filter(Boolean).join(' ');
  const abroad = [city, state].includes(country) ? '' : country;
  return [streetAddress, ...places, last, abroad].filter(Boolean).join(', ');
}
