import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { TRADE_FUNDING_LEARN_MORE_URL } from '@/constants/links';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import {
  AddFundsContainer,
  type ConfirmedTransfer,
} from '@/funding/add-funds/legacy/screen/AddFundsContainer';
import {
  getAddFundsClickSuccessEventData,
  getConfirmDepositEventData,
  getSkipTransferEventData,
} from '@/funding/add-funds/legacy/screen/events';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { getAtPortfolioId } from '@/store/user/selectors';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

/** How to transfer to the brokerage, once or regularly. */
export function ActAddFundsInstructions() {
  const { navigate } = useAppNavigation();
  const { defaultTab, defaultBankTab } = useParams(ActRoutes.ADD_FUNDS_INSTRUCTIONS);
  const texts = useTranslations().add_funds_screen;
  const portfolioId = useAppSelector(getAtPortfolioId) ?? undefined;

  const handleTransfer = ({
    currency,
    paymentMethod,
    isRegular,
    logCategory,
  }: ConfirmedTransfer) => {
    // The bank sends a regular transfer later, so there is no deposit to confirm yet.
    if (isRegular)
      navigate(ActRoutes.ADD_FUNDS_SUCCESS, { paymentMethod, isRegularTransfer: true });
    else navigate(ActRoutes.CONFIRM_DEPOSIT, { portfolioId, currency, paymentMethod });
    if (logCategory) logAnalytics(getConfirmDepositEventData(logCategory));
  };
  const handleTransferLater = (logCategory?: string) => {
    navigate(ActRoutes.TAB_HOME);
    if (logCategory) logAnalytics(getSkipTransferEventData(logCategory));
  };

  return (
    <PageWrapper product={ProductEnum.ACTIVE_TRADING} title={texts.screen_caption}>
      <AddFundsContainer
        showMasInfoIcon
        product={ProductEnum.ACTIVE_TRADING}
        theme="at"
        defaultTab={defaultTab}
        defaultBankTab={defaultBankTab}
        handleTabClick={(title) =>
          logAnalytics(getAddFundsClickSuccessEventData(title, portfolioId))
        }
        handleTransfer={handleTransfer}
        handleTransferLater={handleTransferLater}
        navigateToHelpScreen={() =>
          navigate(Routes.OVRA_WEB_VIEW, { url: TRADE_FUNDING_LEARN_MORE_URL })
        }
      />
    </PageWrapper>
  );
}
