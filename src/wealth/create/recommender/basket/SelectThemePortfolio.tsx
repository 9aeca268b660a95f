/*
 * Offers the themes that the basket has data for and lets the user tick up to two of them. Ticks
 * live in local state, seeded from the route, until the done button turns them into new
 * allocations. These go to the store, the screen is popped and a banner names the change. A popup
 * with details is a second way to add a theme, under the same limit.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { WealthProductTypes } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { usePortfolioContent } from '@/wealth/catalogue/select-portfolio/useFetchPortfolioContentData';
import { getRecommenderData } from '@/wealth/catalogue/store/compositionSelectors';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';
import { setRecommenderAllocations } from '@/wealth/catalogue/store/slice';
import { DashboardPage } from '@/wealth/create/recommender/DashboardPage';
import { Heading } from '@/wealth/create/recommender/Heading';
import { StepBody } from '@/wealth/create/recommender/StepBody';
import { themeTestIDs as testIDs } from '@/wealth/create/recommender/testIds';
import { PortfolioPopUp } from '@/wealth/information/popup-legacy/PortfolioPopUp';
import { usePopupVisibility } from '@/wealth/information/popup/shared/usePopupVisibility';

import { showBasketBanner } from './showBasketBanner';
import { ThemeRow } from './ThemeRow';
import { withThemes } from './withThemes';

/**
 * Checked in three places: when a box is toggled, when rows are switched off, and before the popup
 * may add.
 */
const MOST_THEMES = 2;

/** Chooses the basket's themes. It changes them in the store; the results page sends them. */
export function SelectThemePortfolio() {
  const dispatch = useAppDispatch();
  const { pop } = useAppNavigation();
  const { selectedThemes, componentTheme = 'light' } = useParams(Routes.SELECT_RECOMMENDER_THEME);
  const { strings, countryConstants } = useLocale();
  const texts = strings.recommender_result.theme_selection;
  const basket = useAppSelector(getRecommenderData);
  const { content, hasFailed, retry } = usePortfolioContent(WealthProductTypes.MANAGED_PORTFOLIOS, {
    skipCarousel: true,
  });
  // The route's themes are only the starting value. Leaving without the done button drops the
  // changes, and selectedThemes remains the earlier choice for comparison.
  const [selection, setSelection] = useState(selectedThemes);
  const [details, setDetails] = useState<CatalogueEntry>();
  const popup = usePopupVisibility();

  // Undefined until the content has arrived, which also holds back the footer, so an unloaded list
  // cannot be confirmed. Without a basket or its themesData no portfolio passes the filter, and
  // the list is empty.
  const offered = content?.data
    .flatMap(({ portfolios = [] }) => portfolios)
    .filter(({ portfolioType }) => basket?.themesData?.[portfolioType]);
  // Works on the latest state, so quick presses build on one another. From X, toggling Y gives X,
  // Y, and toggling X again leaves Y. A third theme would be appended last and cut off by the
  // slice, so the earlier two stay.
  const toggle = (theme: string) =>
    setSelection((now) =>
      now.includes(theme)
        ? now.filter((one) => one !== theme)
        : [...now, theme].slice(0, MOST_THEMES),
    );

  // When this is falsy the popup gets no onSubmit: no portfolio has been opened yet, the theme is
  // already chosen, or the limit is reached.
  const canAddDetails =
    details && !selection.includes(details.portfolioType) && selection.length < MOST_THEMES;
  const addTheme = ({ portfolioType }: CatalogueEntry) => {
    popup.hide();
    setSelection([...selection, portfolioType]);
  };

  function handleNextPress() {
    // False only if there were no themes before and none are chosen now; then the screen closes
    // without a dispatch or a banner. An emptied selection still counts, because the old themes
    // have to be taken out.
    const hasThemes = selection.length > 0 || selectedThemes.length > 0;
    const change =
      basket && hasThemes && withThemes(basket, selection, countryConstants.PORTFOLIOS.CUSTOM_USD);
    // The store is changed before the pop, so the page underneath already has the new allocations
    // when it reappears.
    if (change) dispatch(setRecommenderAllocations(change.allocations));
    pop();
    if (change) showBasketBanner(texts[change.banner]);
  }

  const footer = offered && (
    <OnboardingScreenFooter primaryText={texts.done_cta} onPrimarySubmit={handleNextPress} />
  );
  return (
    <DashboardPage theme={componentTheme}>
      <StepBody theme={componentTheme} testID={testIDs.CONTAINER} footer={footer}>
        <Heading title={texts.title} text={texts.description} />
        {hasFailed && <LoadFailed onRetry={retry} />}
        <View>
          {offered?.map((portfolio) => {
            // Ticked rows are never disabled, so at the limit one can still be unticked to make
            // space for another.
            const isChecked = selection.includes(portfolio.portfolioType);
            return (
              <ThemeRow
                key={portfolio.portfolioType}
                portfolio={portfolio}
                isChecked={isChecked}
                isDisabled={!isChecked && selection.length >= MOST_THEMES}
                onToggle={() => toggle(portfolio.portfolioType)}
                onDetails={() => {
                  // The portfolio is set before the popup is shown, and it is not cleared on
                  // dismissal, so the popup keeps its content while it closes.
                  setDetails(portfolio);
                  popup.show();
                }}
              />
            );
          })}
        </View>
      </StepBody>
      <View testID={testIDs.PORTFOLIO_POPUP}>
        <PortfolioPopUp
          isVisible={popup.isVisible}
          selectedPortfolio={details}
          theme={componentTheme}
          isSuitablePortfoliosScreen
          onDismiss={popup.hide}
          onSubmit={canAddDetails ? addTheme : undefined}
        />
      </View>
    </DashboardPage>
  );
}
