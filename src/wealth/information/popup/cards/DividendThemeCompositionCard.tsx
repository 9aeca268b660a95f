/*
 * Reads the placeholder risk from the store, gets the theme's shares for it, reduces them to the
 * largest and draws them as a stacked ring with labels. With no shares it renders nothing.
 */
import { useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { useTheme } from '@/ui/theme/useTheme';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';

import { useThemeShares, writeShare } from './shared/compositionRows';
import { largestShares } from './shared/largestShares';
import { ShareRing } from './ShareRing';

/** A theme's largest holdings, for its landing page, which frames it and makes it pressable. */
export function DividendThemeCompositionCard({ portfolioType }: { portfolioType: string }) {
  // Colours go by position in the palette. A share without a name is labelled as the others and
  // gets the neutral B05, as does a position beyond the end of the palette.
  const { charts, colors } = useTheme();
  const { others_text } = useTranslations();
  const risk = useAppSelector((state) => getPlaceholderRisk(state, portfolioType));
  const shares = largestShares(useThemeShares(portfolioType, String(risk)) ?? []);
  if (shares.length === 0) return null;
  return (
    <ShareRing
      isStacked
      shares={shares.map(({ name, percent }, index) => ({
        label: name ?? others_text,
        value: writeShare(percent),
        percent,
        color: (name && charts.categorical[index]) ?? colors.B05,
      }))}
    />
  );
}
