import { UserFlags } from '@/constants/flags';
import { ProductEnum } from '@/constants/products';
import type { ValueOf } from '@/constants/valueOf';
import { useAppSelector } from '@/store/hooks';
import { selectUserFlag } from '@/store/user/selectors';

/** Looks of the older screens: "light" is the brokerage's, "dark" that of managed portfolios. */
export const AppSupportedThemes = { LIGHT: 'light', DARK: 'dark', AT: 'at' } as const;
export type AppSupportedThemes = ValueOf<typeof AppSupportedThemes>;

/** The look that goes with the product that the customer opened last. @public */
export function useAppTheme() {
  const product = useAppSelector((state) => selectUserFlag(state, UserFlags.LAST_VISITED_PRODUCT));
  return product === ProductEnum.ACTIVE_TRADING
    ? AppSupportedThemes.LIGHT
    : AppSupportedThemes.DARK;
}
