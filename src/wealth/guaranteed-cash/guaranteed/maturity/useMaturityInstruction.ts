import { useEffect } from 'react';

import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MaturityOptionsEnum } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { setGuaranteedMaturityPopupVisibility } from '@/store/portfolio/slice';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { getUserBankDetails } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';
import { useDelay } from '@/ui/hooks/useDelay';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/maturityPeriod';
import type { OnFetchPortfolioSuccess } from '@/wealth/dashboard/portfolio-details/screen/useUpdateMessage';
import { REINVEST_BUTTONS_LOG_EVENTS as EVENTS } from '@/wealth/guaranteed-cash/guaranteed/events';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';
import { useGetGuaranteedTransferPortfolios } from '@/wealth/guaranteed-cash/guaranteed/useGetGuaranteedTransferPortfolios';

import { useMaturitySheet } from './MaturitySheetContext';
import {
  type Destination,
  getPayload,
  getTransferPayload,
  type InstructionDetails,
} from './requests';
import { useMaturityRequests } from './useMaturityRequests';

const { REINVEST, PAYOUT_TO_WALLET, INTERNAL_TRANSFER, WITHDRAW, BROKERAGE_TRANSFER } =
  MaturityOptionsEnum;

/** Time for a sheet to leave before the next screen opens. */
const BANK_STEP_DELAY = 300;
const REFRESH_DELAY = { firstBank: 1000, usual: 3000 };

export interface MaturityInstructionProps extends TermProps {
  onFetchPortfolioSuccess?: OnFetchPortfolioSuccess;
}

export type MaturityFlow = ReturnType<typeof useMaturityInstruction>;

/** All that a customer can do about the end of a term, in both layouts. The older one knows no brokerage. */
export function useMaturityInstruction(
  { portfolio, onFetchPortfolioSuccess }: MaturityInstructionProps,
  isLegacy = false,
) {
  const { id: portfolioId, currency, guaranteedPortfolioDetails: details } = portfolio;
  const dispatch = useAppDispatch();
  const texts = useTranslations();
  const { navigate } = useAppNavigation();
  const { openSheet, closeSheet } = useMaturitySheet();
  const requests = useMaturityRequests(portfolio, onFetchPortfolioSuccess);
  const { maturityOptionInfo: instruction } = details;
  const targets = useGetGuaranteedTransferPortfolios({ sourcePortfolioId: portfolioId });
  const banks = useAppSelector(getUserBankDetails);
  const brokerageId = useAppSelector(selectPortfolioId);
  const after = useDelay();
  useEffect(() => dispatch(fetchBankDetail()), [dispatch]);

  /** Takes what belongs to the option with it: nothing is saved before the customer has chosen that too. */
  const updatePortfolioMaturityInstruction = (
    option: MaturityOptionsEnum,
    chosen: InstructionDetails = {},
    isFirstBank = false,
  ) => {
    const onSaved = () => {
      if (chosen.bankId && !isFirstBank)
        showToast(texts.portfolio_maturity_popup.toast_text, { type: 'success' });
      else if (chosen.targetId)
        showToast(texts.portfolio.portfolio_update_success_message_text, { type: 'success' });
    };
    const refreshDelay = REFRESH_DELAY[isFirstBank ? 'firstBank' : 'usual'];
    requests.save(getPayload(option, chosen), { refreshDelay, onSaved });
  };

  const handleBankDetailsPress = () => {
    const isFirstBank = !banks?.length;
    const saveWith = (bankId: number) =>
      updatePortfolioMaturityInstruction(WITHDRAW, { bankId }, isFirstBank);
    after(BANK_STEP_DELAY, () => {
      navigate(Routes.PRE_WITHDRAW_FUNDS, {
        portfolioId,
        maturityWithdrawalBankId: instruction.bankId,
        isMaturityInstruction: true,
        onBankChosen: toRouteCallback(saveWith),
      });
      logAnalytics(instruction.bankId ? EVENTS.VIEW_BANK_CLICK() : EVENTS.ADD_BANK_CLICK());
    });
  };

  const handleOtherOptionPress = (option: string) => {
    closeSheet();
    if (option === WITHDRAW) handleBankDetailsPress();
    else openSheet(option === BROKERAGE_TRANSFER ? 'brokerage' : 'target');
  };

  const updateInternalTransferWithdrawal = (to: Destination) =>
    requests.transfer(getTransferPayload(currency, to, isLegacy));

  const chooseOption = (option: MaturityOptionsEnum) => {
    // It was meant for the end of a term that has ended meanwhile. What happens now is a question of its own.
    if (details.matured) return openSheet('idleFunds');
    const { maturityOption: inForce } = instruction;
    if (option !== inForce) {
      const stateMessage = details.maturityStateMessage ?? '';
      logAnalytics(EVENTS.MATURITY_DROPDOWN_CHANGE(option, inForce, stateMessage));
    }
    if (option === INTERNAL_TRANSFER || option === WITHDRAW) handleOtherOptionPress(option);
    else updatePortfolioMaturityInstruction(option);
  };
  const chooseTarget = ({ id: targetId }: Portfolio) => {
    if (details.matured) updateInternalTransferWithdrawal({ targetId });
    else updatePortfolioMaturityInstruction(INTERNAL_TRANSFER, { targetId });
  };
  const transferToBrokerage = () => {
    if (!details.matured) requests.showTooLate();
    else if (brokerageId) updateInternalTransferWithdrawal({ brokerageId });
  };
  const reinvestFor = (nextMaturityPeriod?: string) =>
    updatePortfolioMaturityInstruction(REINVEST, { nextMaturityPeriod });

  const dismissMaturityPopup = () => dispatch(setGuaranteedMaturityPopupVisibility(portfolioId));
  const handleAddDetails = (option: string) => {
    dismissMaturityPopup();
    if (option === PAYOUT_TO_WALLET) openSheet('idleFunds');
    else if (option === WITHDRAW) handleBankDetailsPress();
    else if (option !== REINVEST) openSheet('target');
  };
  const handleIdleFundsSubmit = (option: MaturityOptionsEnum, tenure?: string) => {
    // Its sheet loads the portfolio anew, which may tell that a new term has begun.
    if (!details.matured) requests.showTooLate();
    else if (option === REINVEST) reinvestFor(tenure);
    else handleOtherOptionPress(option);
  };

  return {
    portfolio,
    instruction,
    nextTenure: details.nextMaturityPeriod ?? getMaturityPeriod(portfolio),
    targets,
    bank: banks?.find(({ id }) => id === instruction.bankId),
    hasBrokerage: !isLegacy && brokerageId !== '' && !portfolio.isTransferToTradeBlocked,
    chooseOption,
    chooseTarget,
    reinvestFor,
    transferToBrokerage,
    handleBankDetailsPress,
    handleOtherOptionPress,
    dismissMaturityPopup,
    handleAddDetails,
    handleIdleFundsSubmit,
  };
}
