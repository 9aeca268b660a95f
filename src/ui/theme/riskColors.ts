import { theme } from './appTheme';
import { legacyColors } from './legacyColors';

const SECTIONS = [1, 2, 3, 4, 5] as const;
type RiskBar = Record<`section${(typeof SECTIONS)[number]}`, string>;

interface Colors {
  low: string;
  middle: string;
  high: string;
  unlit: string;
}

/** Colours of a bar of five sections, of which as many are lit as the rating says. */
const riskBar =
  ({ low, middle, high, unlit }: Colors) =>
  (rating: number | string | null | undefined): RiskBar | undefined => {
    const level = Number(rating);
    if (!level) return undefined;
    const lit = level <= 2 ? low : level === 3 ? middle : high;
    return Object.fromEntries(
      SECTIONS.map((section) => [`section${section}`, section <= level ? lit : unlit]),
    ) as RiskBar;
  };

export const getRiskRatingColor = riskBar({
  low: legacyColors.DE_YORK,
  middle: legacyColors.DI_SERRIA_ORANGE,
  high: legacyColors.FROLY,
  unlit: legacyColors.WHITE,
});

export const getSelectPortfolioRiskColor = riskBar({
  low: legacyColors.DE_YORK,
  middle: theme.colors.F[3],
  high: theme.colors.O[8],
  unlit: theme.colors.N[9],
});
