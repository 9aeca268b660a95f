import { useState } from 'react';

import { useLocale } from '@/localisation/context';

/** Begins anew with another region: what the page says about the last one, choosing it may have mended. */
export function useStateOfRegion<Value>(initial: Value) {
  const { appCountry } = useLocale();
  const [value, setValue] = useState(initial);
  const [region, setRegion] = useState(appCountry);
  if (region !== appCountry) {
    setRegion(appCountry);
    setValue(initial);
  }
  return [value, setValue] as const;
}
