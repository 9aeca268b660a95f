import type { AddressDetails } from '@/store/account/addressThunks';

type Component = AddressDetails['result']['address_components'][number];

/** Which types of components fill each part of an address. */
export type AddressMapping = Readonly<Record<string, readonly string[]>>;

const levels = (type: string, from: number, to: number) =>
  Array.from({ length: to - from + 1 }, (_, index) => `${type}_level_${from + index}`);

const defaultMapping: AddressMapping = {
  unit: ['subpremise'],
  streetNo: ['street_number'],
  zip: ['postal_code'],
  street: ['street_address', 'route'],
  state: levels('administrative_area', 1, 5),
  suburb: ['locality', 'sublocality', ...levels('sublocality', 1, 4)],
  country: ['country'],
};

/** A component counts by its first type. Of several for one part the last one stays. */
export function getAddressObject(
  components: readonly Component[],
  mapping: AddressMapping = defaultMapping,
): Record<string, string> {
  const address: Record<string, string> = {};
  for (const { types, long_name } of components) {
    const [type = ''] = types;
    for (const [part, wanted] of Object.entries(mapping))
      if (wanted.includes(type)) address[part] = long_name;
  }
  return address;
}
