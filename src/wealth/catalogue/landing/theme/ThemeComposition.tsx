/*
 * Draws the card with a theme's composition behind a data gate, and makes it a link to the full
 * composition page where the app's country is Singapore. One flag, `hasPage`, decides the role,
 * the press handler and the caption together, so the card doesn't invite a press where it leads
 * nowhere.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import type { PortfolioType } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useLocale, useTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { AppText } from '@/ui/text/AppText';
import { makeStyles } from '@/ui/theme/useTheme';
import { getPlaceholderRisk } from '@/wealth/catalogue/store/selectors';
import { DividendThemeCompositionCard } from '@/wealth/information/popup/cards/DividendThemeCompositionCard';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';

/** What a theme holds. In Singapore a press shows it in full. */
export function ThemeComposition({ portfolioType }: { portfolioType: PortfolioType }) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { view_more_cta } = useTranslations().general;
  // Goes by the country of the app, not by the portfolio type. Elsewhere the same card is drawn as
  // a plain group without a handler.
  const hasPage = useLocale().appCountry === COUNTRIES.SG;
  // Needed only by the page that `open` leads to, yet read in every country, because a hook can't
  // be called conditionally. The card itself gets just the portfolio type.
  const riskSelected = useAppSelector((state) => getPlaceholderRisk(state, portfolioType));
  const open = () =>
    navigate(Routes.DIVIDEND_THEME_COMPOSITION_PAGE, {
      portfolioType,
      riskSelected,
      isThemeDark: false,
    });
  return (
    <View style={styles.block}>
      <PortfolioDataGate type={portfolioType} compact>
        <AnimatedRipple
          role={hasPage ? 'link' : 'group'}
          style={styles.card}
          aria-label={undefined}
          variant="dark"
          onPress={hasPage ? open : undefined}
        >
          <DividendThemeCompositionCard portfolioType={portfolioType} />
          {hasPage && (
            <AppText variant="button1" color="BT.6" centered underlined>
              {view_more_cta}
            </AppText>
          )}
        </AnimatedRipple>
      </PortfolioDataGate>
    </View>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
  },
  block: { paddingHorizontal: spacing.s6, paddingBottom: spacing.s10 },
}));
