/*
 * Shows a theme's risk rating as a button and opens the sheet that explains it. The open flag
 * lives here: a press sets it, and the sheet's `onClose` clears it, whether the sheet was
 * dismissed or its link followed.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import type { PortfolioType } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { getColor, spacing } from '@/ui/theme/appTheme';
import { RiskRatingProgress } from '@/wealth/catalogue/landing/frame/RiskRatingProgress';
import { useCatalogueRisk } from '@/wealth/catalogue/landing/frame/useCatalogueRisk';
import { ToolTipIcon } from '@/wealth/catalogue/landing/ToolTipIcon';

import { RiskWarningPopup } from './RiskRatingPopup';

/** The rating that the theme has in the catalogue, and what it means. Nothing while it isn't known. */
export function ThemeRisk({ portfolioType }: { portfolioType: PortfolioType }) {
  const { risk_rating_text } = useTranslations().landingPages.theme;
  const [isExplained, setExplained] = useState(false);
  const risk = useCatalogueRisk(portfolioType);
  // Comes after the hooks, so that their order stays the same when the rating turns up on a later
  // render.
  if (!risk) return null;

  // A score of 5 with a maximum of 5 gives "Risk rating 5 of 5" in English. The tests find the
  // button by that wording, so changing the translation affects them too.
  const text = interpolate(risk_rating_text, { rating: risk.riskScore, max: risk.maxRisk });
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        onPress={() => setExplained(true)}
        style={styles.button}
      >
        <RiskRatingProgress {...risk} riskRating={text} label={text} />
        <ToolTipIcon tintColor={getColor('BT.2')} />
      </AnimatedRipple>
      <RiskWarningPopup visible={isExplained} onClose={() => setExplained(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    gap: spacing.xxs,
    marginTop: spacing.xxl,
    paddingHorizontal: spacing.l,
  },
});
