/*
 * Turns the catalogue content into a flat run of cards, keeping only portfolios tagged as SRS
 * eligible. A card can open a popup with the details or confirm the portfolio directly, and both
 * paths are logged first. The popup and the cards share one onConfirm from useChoosePortfolio, so
 * a choice ends the same way from either.
 */
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { srsScreenTestIDs } from '@/shared/portfolios/srsTestIds';
import { useAppSelector } from '@/store/hooks';
import { Tags } from '@/store/portfolio/constants';
import { selectIsWealthOnboardingCompleted } from '@/store/user/onboardingSelectors';
import { usePortfolioPopup } from '@/wealth/catalogue/choice/usePortfolioPopup';
import { SelectPortfolioCardReskin } from '@/wealth/catalogue/select-portfolio/card/SelectPortfolioCardReskin';
import { useChoosePortfolio } from '@/wealth/catalogue/select-portfolio/useChoosePortfolio';
import { useIsNewSelectPortfolioCategorisation } from '@/wealth/catalogue/select-portfolio/useIsNewSelectPortfolioCategorisation';
import type { CatalogueEntry, PortfolioContent } from '@/wealth/catalogue/store/records';

import { SRS_SCREEN_EVENTS } from './events';

/**
 * Takes the type of the first config funded by SRS. It differs from the portfolio's own type: the
 * card of Core Vuzozi100 confirms as SRS_GLOBALE100. Without a config, or without an SRS entry in
 * it, the result is undefined.
 */
const srsTypeOf = ({ config }: CatalogueEntry) =>
  config?.find(({ fundSource }) => fundSource === 'SRS')?.type;

/** The cards of a catalogue's portfolios that SRS savings can fund. */
export function SRSPortfolios({ content }: { content: PortfolioContent }) {
  const { invest_cta } = useTranslations().select_portfolio_card;
  const isNewCardVariant = useIsNewSelectPortfolioCategorisation();
  // During the onboarding a portfolio is chosen in its own step.
  const canChoose = useAppSelector(selectIsWealthOnboardingCompleted);
  // The whole content goes in, not just the eligible portfolios.
  const { onConfirm } = useChoosePortfolio(content, {}).handlers;
  const { updatedData } = useParams(Routes.SRS_SCREEN);
  const { openPopup, popup } = usePortfolioPopup({ content, onConfirm, updatedData });

  const cardOf = (portfolio: CatalogueEntry, category: string) => {
    const type = srsTypeOf(portfolio);
    // Wraps an action so that the click is logged before it runs. It returns a new handler and
    // does nothing by itself until the press.
    const logged = (action: () => void) => () => {
      logAnalytics(SRS_SCREEN_EVENTS.portfolioClick(type));
      action();
    };
    // Without onConfirmPortfolio the card can still be browsed. The key has to be unique across
    // categories, because the cards of all of them end up in one list.
    return (
      <View key={portfolio.portfolioType} testID={srsScreenTestIDs.PORTFOLIO_CARD}>
        <SelectPortfolioCardReskin
          data={portfolio}
          category={category}
          riskDesc={content.riskRatingData}
          riskRatingDescription={content.riskRatingDescriptions}
          submitCtaText={invest_cta}
          isNewCardVariant={isNewCardVariant}
          onBrowse={logged(() => openPopup(portfolio, 'SRS'))}
          onConfirmPortfolio={canChoose ? logged(() => onConfirm(portfolio, type)) : undefined}
        />
      </View>
    );
  };
  // Cards follow the order of the categories and of the portfolios in them. A category without
  // portfolios adds none. The popup is rendered once, after the cards, and not per card.
  return (
    <>
      {content.data.flatMap(({ key, portfolios = [] }) =>
        portfolios.filter(({ tag }) => tag?.[Tags.SRS_ELIGIBLE]).map((one) => cardOf(one, key)),
      )}
      {popup}
    </>
  );
}
