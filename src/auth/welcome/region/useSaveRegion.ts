import type { Country, Language } from '@/constants/countries';
import { UserFlags } from '@/constants/flags';
import { useLocale } from '@/localisation/context';
import { getProductOfRegion } from '@/localisation/regions';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';
import { resetVan, setUserFlag } from '@/store/user/slice';

export interface RegionChoice {
  country: Country;
  language: Language;
}

/** Moves the app to another region and language, before anybody has logged in. */
export function useSaveRegion() {
  const dispatch = useAppDispatch();
  const { setAppLocale } = useLocale();
  const lastProduct = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.LAST_VISITED_PRODUCT),
  );
  return ({ country, language }: RegionChoice) =>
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
}
