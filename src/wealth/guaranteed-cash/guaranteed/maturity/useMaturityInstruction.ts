import { useEffect, useRef } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useOnFocus } from '@/app/navigation/useOnFocus';
import { MaturityOptionsEnum } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getStore } from '@/store/access';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { setGuaranteedMaturityPopupVisibility } from '@/store/portfolio/slice';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { getUserBankDetails, selectMaturityWithdrawalBankId } from '@/store/user/selectors';
import { setMaturityWithdrawalBank } from '@/store/user/slice';
import { showToast } from '@/ui/feedback/showToast';
import { useDelay } from '@/ui/hooks/useDelay';
import { getMaturityPeriod } from '@/wealth/dashboard/portfolio-cards/cards/guaranteed/guaranteedState';
import type { OnFetchPortfolioSuccess } from '@/wealth/dashboard/portfolio-details/screen/useUpdateMessage';
import { REINVEST_BUTTONS_LOG_EVENTS as EVENTS } from '@/wealth/guaranteed-cash/guaranteed/events';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';
import { useGetGuaranteedTransferPortfolios } from '@/wealth/guaranteed-cash/guaranteed/useGetGuaranteedTransferPortfolios';

import { useMaturitySheet } from './MaturitySheetContext';
import { getPayload, getTransferPayload } from './requests';
import { useMaturityRequests } from './useMaturityRequests';

const { REINVEST, PAYOUT_TO_WALLET, INTERNAL_TRANSFER, WITHDRAW, BROKERAGE_TRANSFER } =
  MaturityOptionsEnum;

/** Time for a sheet to leave before the next screen opens. */
const BANK_STEP_DELAY = 300;
const REFRESH_DELAY = { beforeNextStep: 0, firstBank: 1000, usual: 3000 };

export interface MaturityInstructionProps extends TermProps {
  onFetchPortfolioSuccess?: OnFetchPortfolioSuccess;
}

export type MaturityFlow = ReturnType<typeof useMaturityInstruction>;

const getStoredBankId = () => selectMaturityWithdrawalBankId(getStore().getState());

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
  const { instruction } = requests;
  const targets = useGetGuaranteedTransferPortfolios({ sourcePortfolioId: portfolioId });
  const banks = useAppSelector(getUserBankDetails);
  const brokerageId = useAppSelector(selectPortfolioId);
  const selectedTarget = useRef<Portfolio>(undefined);
  const isFirstBank = useRef(false);
  const isAtBankStep = useRef(false);
  const after = useDelay();
  useEffect(() => dispatch(fetchBankDetail()), [dispatch]);

  const handleBankDetailsPress = () => {
    isFirstBank.current = !banks?.length;
    after(BANK_STEP_DELAY, () => {
      // A bank left over from another portfolio must not pass for this one's choice.
      dispatch(setMaturityWithdrawalBank(null));
      isAtBankStep.current = true;
      navigate(Routes.PRE_WITHDRAW_FUNDS, {
        portfolioId,
        maturityWithdrawalBankId: instruction.bankId,
        isMaturityInstruction: true,
      });
      logAnalytics(instruction.bankId ? EVENTS.VIEW_BANK_CLICK() : EVENTS.ADD_BANK_CLICK());
    });
  };

  const handleOtherOptionPress = (option: string) => {
    closeSheet();
    if (option === WITHDRAW) handleBankDetailsPress();
    else openSheet(option === BROKERAGE_TRANSFER ? 'brokerage' : 'target');
  };

  /** With `openNext`, the option is saved first, and its target or bank is asked for afterwards. */
  const updatePortfolioMaturityInstruction = (
    option: MaturityOptionsEnum,
    openNext = false,
    nextMaturityPeriod?: string,
  ) => {
    const targetId = selectedTarget.current?.id;
    const bankId = getStoredBankId();
    const payload = getPayload(option, { targetId, bankId, nextMaturityPeriod });
    const onSaved = () => {
      if (openNext) {
        selectedTarget.current = undefined;
        handleOtherOptionPress(option);
      } else if (option === WITHDRAW && bankId && !isFirstBank.current)
        showToast(texts.portfolio_maturity_popup.toast_text, { type: 'success' });
      else if (option === INTERNAL_TRANSFER && targetId)
        showToast(texts.portfolio.portfolio_update_success_message_text, { type: 'success' });
    };
    const pace = openNext ? 'beforeNextStep' : isFirstBank.current ? 'firstBank' : 'usual';
    requests.save(payload, { refreshDelay: REFRESH_DELAY[pace], onSaved });
  };
  useOnFocus(() => {
    if (isAtBankStep.current && getStoredBankId()) updatePortfolioMaturityInstruction(WITHDRAW);
    isAtBankStep.current = false;
  });

  const updateInternalTransferWithdrawal = (transferToTrade: boolean) => {
    const targetId = selectedTarget.current?.id;
    const to = transferToTrade ? brokerageId && { brokerageId } : targetId && { targetId };
    if (to) requests.transfer(getTransferPayload(currency, to, isLegacy));
  };

  const chooseOption = (option: MaturityOptionsEnum) => {
    const { maturityOption: inForce } = instruction;
    const hasNextStep = option === INTERNAL_TRANSFER || option === WITHDRAW;
    if (option === inForce) return hasNextStep ? handleOtherOptionPress(option) : closeSheet();
    const stateMessage = details.maturityStateMessage ?? '';
    logAnalytics(EVENTS.MATURITY_DROPDOWN_CHANGE(option, inForce, stateMessage));
    updatePortfolioMaturityInstruction(option, hasNextStep);
  };
  const chooseTarget = (target: Portfolio) => {
    selectedTarget.current = target;
    if (details.matured) updateInternalTransferWithdrawal(false);
    else updatePortfolioMaturityInstruction(INTERNAL_TRANSFER);
  };
  const reinvestFor = (tenure?: string) =>
    updatePortfolioMaturityInstruction(REINVEST, false, tenure);

  const dismissMaturityPopup = () => dispatch(setGuaranteedMaturityPopupVisibility(portfolioId));
  const handleAddDetails = (option: string) => {
    dismissMaturityPopup();
    if (option === PAYOUT_TO_WALLET) openSheet('idleFunds');
    else if (option === WITHDRAW) handleBankDetailsPress();
    else if (option !== REINVEST) openSheet('target');
  };
  const handleIdleFundsSubmit = (option: MaturityOptionsEnum, tenure?: string) =>
    option === REINVEST ? reinvestFor(tenure) : handleOtherOptionPress(option);

  return {
    portfolio,
    instruction,
    nextTenure: requests.nextMaturityPeriod ?? getMaturityPeriod(portfolio),
    targets,
    bank: banks?.find(({ id }) => id === instruction.bankId),
    hasBrokerage: !isLegacy && brokerageId !== '' && !portfolio.isTransferToTradeBlocked,
    chooseOption,
    chooseTarget,
    reinvestFor,
    updateInternalTransferWithdrawal,
    handleBankDetailsPress,
    handleOtherOptionPress,
    dismissMaturityPopup,
    handleAddDetails,
    handleIdleFundsSubmit,
  };
}
