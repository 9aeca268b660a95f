/*
 * Decides where the customer goes from the cart, and what is saved or cleared on the way. The edit
 * record in the store tells two cases apart: without a portfolio id the cart is a new mix, bound
 * for suitability or confirmation; with one it changes a saved portfolio, at once or through a
 * confirmation page. Going on requires shares that break no rule, while going back doesn't.
 */
import { navigateUnchecked } from '@/app/navigation/navigation';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { catchUp } from '@/app/request/catchUp';
import { defaultPortfolioData } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getPortfolio } from '@/store/portfolio/selectors';
import { loadPortfolio, updatePortfolio } from '@/store/portfolio/thunks';
import { showToast } from '@/ui/feedback/showToast';
import { useOpenSuitability } from '@/wealth/catalogue/choice/useOpenSuitability';
import { setEtfsEditStatus } from '@/wealth/catalogue/store/slice';
import { CUSTOM_EVENTS } from '@/wealth/create/custom/events';
import type { CartParams } from '@/wealth/create/custom/params';

import { findBrokenRule, isSameComposition, toShares } from './rules';
import {
  CART,
  selectCart,
  selectCustomType,
  selectEditMeta,
  selectIsCartEdited,
} from './selectors';
import { clearBuilder, saveSelectedETF } from './thunks';

/** The ways out of the cart: on to a new portfolio or a saved one, to more ETFs, and back. */
export function useCartActions(params: CartParams) {
  const { isEditComposition, checkSuitability, isKidsFlow, isThemeCustomization } = params;
  const { withdrawingPortfolioId } = params;
  const texts = useTranslations().add_etf_screen;
  const dispatch = useAppDispatch();
  const { navigate, push, goBack } = useAppNavigation();
  const openSuitability = useOpenSuitability();
  const { submit, isSubmitting } = useSubmit();
  const type = useAppSelector(selectCustomType);
  const cart = useAppSelector(selectCart);
  const isEdited = useAppSelector(selectIsCartEdited);
  // The lists open the cart without these, so the store remembers them.
  const meta = useAppSelector(selectEditMeta);
  const { portfolioId, previousScreen } = meta;
  const sourceScreen = meta.sourceScreen ?? params.sourceScreen;
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  // Typed texts have become numbers here, so this is what gets compared, passed on and saved,
  // while the rules are checked on the cart itself.
  const etfs = toShares(cart);

  const checkEtfAllocation = () => {
    const broken = findBrokenRule(cart);
    if (broken) showToast(texts[broken]);
    return !broken;
  };

  const handleNext = () => {
    // The pages after a new mix get this fixed source, not the one that the cart was opened from.
    const onward = { etfList: etfs, sourceScreen: 'createCustomPage', withdrawingPortfolioId };
    if (checkSuitability) openSuitability(type, { ...onward, isThemeCustomization, isKidsFlow });
    else
      navigate(Routes.CONFIRM_PORTFOLIO_NATIVE, {
        ...onward,
        portfolio: { ...defaultPortfolioData, type },
      });
  };

  const editPortfolio = (live: Portfolio) => {
    const { id } = live;
    const change = { etfs };
    if (!isEditComposition) {
      const params = { portfolioId: id, editedPortfolio: change, sourceScreen };
      return navigate(Routes.EDIT_PORTFOLIO_CONFIRM, params);
    }
    const message = texts.success_edit_composition_text;
    submit(
      (done, failed) =>
        dispatch(updatePortfolio(id, change, undefined, done, undefined, message, failed)),
      {
        lookAt: 'portfolios',
        // Navigation comes before the clearing. The clearing drops the portfolio id that this hook
        // reads, and without it the cart counts as that of a new mix.
        onDone: () => {
          navigate(Routes.ACTIVE_PORTFOLIO, { portfolioId: id, sourceScreen });
          dispatch(clearBuilder());
          dispatch(catchUp(loadPortfolio(id)));
        },
      },
    );
  };

  // An id whose portfolio isn't in the store leads nowhere. It mustn't fall through to handleNext,
  // which would make a new portfolio of the change.
  const proceed = () => {
    if (!checkEtfAllocation()) return;
    if (portfolioId === undefined) handleNext();
    else if (portfolio) editPortfolio(portfolio);
  };

  const onPressAddInvestment = () => {
    logAnalytics(CUSTOM_EVENTS.ADD_INVESTMENT);
    // The ticks follow the cart before the catalogue opens, so an ETF that was removed here isn't
    // still ticked there.
    dispatch(saveSelectedETF());
    push(Routes.ADD_ETF, {
      previousScreen: Routes.CUSTOM_PORTFOLIO_DATA,
      isEditComposition,
      sourceScreen,
    });
  };

  // A new mix keeps its ticks but gives up the typed shares: with the status at false, the next
  // fill splits evenly. A saved portfolio's change is dropped whole.
  const navigateGoBack = () => {
    if (portfolioId === undefined) {
      dispatch(setEtfsEditStatus({ ...CART, status: false }));
      dispatch(saveSelectedETF());
    } else dispatch(clearBuilder());
    // These values come from the last render, so the clearing above doesn't affect the way back.
    const screen = previousScreen ?? sourceScreen;
    if (portfolioId === undefined || !screen) goBack();
    else navigateUnchecked({ dispatch, screen, params: { portfolioId }, isReturn: true });
  };

  return {
    isLive: portfolioId !== undefined,
    /** Leaving would lose something. */
    hasChanges: portfolio ? !isSameComposition(etfs, portfolio.etfs ?? []) : isEdited,
    isSubmitting,
    proceed,
    onPressAddInvestment,
    navigateGoBack,
  };
}
