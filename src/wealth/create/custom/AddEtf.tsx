/*
 * Shows the ETF categories and leads from a pressed one to the list of its ETFs. The parameters
 * the page was opened with are handed on, both to that list and to the bar at the bottom, so later
 * steps still know the road taken. Going back is the delicate part: one handler weighs where the
 * customer came from, whether a live edit is running and whether there is work to lose.
 */
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import { BuilderPage } from './BuilderPage';
import { selectIsCartEdited, selectIsEditFlow } from './cart/selectors';
import { clearBuilder } from './cart/thunks';
import { CategoryList } from './CategoryList';
import { CUSTOM_EVENTS } from './events';
import { LeavePopup } from './LeavePopup';
import type { EtfCategory } from './params';
import { RowsSkeleton } from './RowsSkeleton';
import { useFetchMetaData } from './useFetchMetaData';
import { useSelection } from './useSelection';
import { ViewPortfolioBar } from './ViewPortfolioBar';

/** Who comes from these goes back past the intro. */
const PORTFOLIO_LISTS: readonly unknown[] = [Routes.PORTFOLIO_CARDS, Routes.TAB_PORTFOLIOS];

/** The categories of the ETFs that a portfolio of one's own is built from. */
export function AddEtf() {
  const { previousScreen, isEditComposition, sourceScreen, ...road } = useParams(Routes.ADD_ETF);
  const { checkSuitability, isKidsFlow, withdrawingPortfolioId } = road;
  const texts = useTranslations().add_etf_screen;
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { categories, isLoading, retry } = useFetchMetaData();
  const { hasSelection } = useSelection();
  const isEdited = useAppSelector(selectIsCartEdited);
  const isEditFlow = useAppSelector(selectIsEditFlow);
  const [isAsking, setAsking] = useState(false);

  // The empty dependency list logs once for each mount, so coming back to a page that is still in
  // the stack adds no second event.
  useEffect(() => {
    logAnalytics(CUSTOM_EVENTS.CATEGORIES_LOAD);
  }, []);

  // Also the popup's way out. In the edit flow it goes to the intro and returns before
  // `clearBuilder`, so the cart survives; otherwise the page is left and the builder emptied.
  const navigateGoBack = () => {
    if (isEditFlow) return navigation.navigate(Routes.CUSTOM_PORTFOLIO_INTRO);
    setAsking(false);
    navigation.goBack();
    dispatch(clearBuilder());
  };
  // The first case that fits wins. From the cart, or while a composition is changed, it just goes
  // back and leaves the ticks alone; from a portfolio list it pops two screens. Only after that
  // does the work count: with one ETF ticked outside the edit flow the popup opens, with nothing
  // ticked or edited the page is left at once.
  const handleBackButton = () => {
    if (previousScreen === Routes.CUSTOM_PORTFOLIO_DATA || isEditComposition) navigation.goBack();
    else if (PORTFOLIO_LISTS.includes(sourceScreen)) navigation.pop(2);
    else if (!isEdited && !hasSelection) navigateGoBack();
    else if (isEditFlow) navigation.replace(Routes.CUSTOM_PORTFOLIO_INTRO);
    else setAsking(true);
  };
  const gotoSelectETFs = (etfCategory: EtfCategory) => {
    logAnalytics(CUSTOM_EVENTS.CATEGORY_CLICK(etfCategory.displayName));
    // Going back to an earlier list would close the cart that more ETFs are being chosen for.
    navigation.push(Routes.SELECT_ETF, {
      title: etfCategory.displayName,
      etfCategory,
      checkSuitability,
      isKidsFlow,
      withdrawingPortfolioId,
      isEditComposition,
      sourceScreen,
    });
  };

  // Categories that are there win over loading and failure, so a reload does not replace the list
  // with bones. `LoadFailed` needs both: nothing to show and nothing on its way.
  return (
    <BuilderPage
      title={texts.header_caption}
      onBack={handleBackButton}
      footer={
        <ViewPortfolioBar
          isEditComposition={isEditComposition}
          checkSuitability={checkSuitability}
          isKidsFlow={isKidsFlow}
          withdrawingPortfolioId={withdrawingPortfolioId}
        />
      }
    >
      {categories && <CategoryList categories={categories} onPress={gotoSelectETFs} />}
      {!categories &&
        (isLoading ? <RowsSkeleton rows={8} height={56} /> : <LoadFailed onRetry={retry} />)}
      <LeavePopup isVisible={isAsking} onLeave={navigateGoBack} onStay={() => setAsking(false)} />
    </BuilderPage>
  );
}
