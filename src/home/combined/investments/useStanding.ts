import { ProductEnum } from '@/constants/products';
import { selectAwaitsReview } from '@/home/awaitsReview';
import { selectAccountStatusData } from '@/home/store/selectors';
import { useFundingMessage } from '@/home/useFundingMessage';
import { useTranslations } from '@/localisation/context';
import { useDocumentsToDo } from '@/shared/onboarding/useDocumentsToDo';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import type { RootState } from '@/store/rootReducer';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import {
  getIsAtOnboardingCompleted,
  selectHasUserAddedFunds,
  selectIsAtOnboardingStarted,
} from '@/store/user/selectors';
import { getIsPlovaPortfolio } from '@/utils/portfolios';

const { ACTIVE_TRADING, CASH } = ProductEnum;

/** As the account has it: null before the first step towards a product, then whether it is open. */
function selectIsOpen(state: RootState, product: ProductEnum) {
  if (product === ACTIVE_TRADING)
    return getIsAtOnboardingCompleted(state) || (selectIsAtOnboardingStarted(state) ? false : null);
  const info = selectOnboardingInfo(state);
  return product === CASH
    ? info?.cashOnboardingCompleted
    : info?.managedPortfolioOnboardingCompleted;
}

function selectAwaitsDeposit(state: RootState, product: ProductEnum) {
  if (product === ACTIVE_TRADING)
    return getIsAtOnboardingCompleted(state) && selectHasUserAddedFunds(state) === false;
  const { cashPortfolioStatus, managedPortfolioStatus } = selectAccountStatusData(state);
  return (product === CASH ? cashPortfolioStatus : managedPortfolioStatus) === 'inactive';
}

interface Standing {
  text: string;
  /** There are steps left towards it. */
  isBegun?: boolean;
}

/** What a product line without money waits for, if anything. */
export function useStanding(product: ProductEnum): Standing | undefined {
  const { brand_refresh, home_screeen } = useTranslations();
  const texts = brand_refresh.homepage_screen;
  const [isUnified] = useUnifiedOnboarding();
  const account = useAppSelector(selectOnboardingInfo);
  const isOpen = useAppSelector((state) => selectIsOpen(state, product));
  const portfolios = useAppSelector(getPortfolios);
  const funding = useFundingMessage(
    product === ACTIVE_TRADING
      ? []
      : portfolios.filter(({ type }) => getIsPlovaPortfolio(type) === (product === CASH)),
  );
  const awaitsReview = useAppSelector((state) => selectAwaitsReview(state, product));
  const awaitsDeposit = useAppSelector((state) => selectAwaitsDeposit(state, product));
  const documents = useDocumentsToDo();

  if (funding) return { text: funding };
  if (!account) return undefined;
  // The steps that all products share come first.
  const isCommonBegun = isUnified && account.commonOnboardingCompleted === false;
  const isBegun = isOpen === false || (!isOpen && isCommonBegun);
  if (isBegun && !awaitsReview)
    return { text: home_screeen.complete_onboarding_popup.caption, isBegun };
  if (documents.isDue) return { text: texts.documents_card.description };
  if (isBegun) return { text: texts.checking_text };
  return awaitsDeposit ? { text: texts.first_deposit_text } : undefined;
}
