/*
 * Gives the status colours for a theme. Both tables share the waiting colour, and only the one for
 * ACTIVE and CREDITED differs between light and dark.
 */
import { getColor } from '@/ui/theme/appTheme';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

const [waiting, onLight, onDark] = ['O.8', 'G.5', 'G.2'].map(getColor);

/**
 * A status outside these keys has no entry, so its lookup gives undefined.
 */
const colorsWith = (good: string | undefined): Partial<Record<string, string>> => ({
  UNDER_REVIEW: waiting,
  ACTIVE: good,
  INELIGIBLE: waiting,
  CREDITED: good,
  EXPIRED: waiting,
});

const colors: Partial<Record<AppSupportedThemes, Partial<Record<string, string>>>> = {
  [AppSupportedThemes.LIGHT]: colorsWith(onLight),
  [AppSupportedThemes.DARK]: colorsWith(onDark),
};

/** By the state's code. */
export const getUserPromoStatusColors = (theme: AppSupportedThemes) => colors[theme];
