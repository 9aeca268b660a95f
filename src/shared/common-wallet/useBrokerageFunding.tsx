import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useRef, useState } from 'react';

import { useSubmit } from '@/app/product/useSubmit';
import type { Failure } from '@/app/request/apiAction';
import type { Currency } from '@/constants/countries';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { getFeatureFlagValue } from '@/services/device/clientInfoSlice';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { addCashFromBuyingPower, fetchWlTotalCashBalance } from '@/store/portfolio/cashThunks';
import { FundSource } from '@/store/portfolio/constants';
import type { Portfolio } from '@/store/portfolio/records';
import type { CashBalance } from '@/store/trade-account/slice';
import { getAtPortfolioId } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';

import { CommonWalletAddFundsPopup } from './CommonWalletAddFundsPopup';
import { CommonWalletAddFundsSuccess } from './CommonWalletAddFundsSuccess';
import { useWalletFeedback, type WalletFeedback } from './useWalletFeedback';

interface BrokerageFunding {
  /** Offers it if there is any for this portfolio; otherwise, and when the customer prefers it, `payOtherwise` goes on. */
  offer: (portfolio: Portfolio, payOtherwise: () => void) => void;
  /** For the caller to draw. */
  sheets: ReactNode;
}

/** Funds a portfolio with the cash of the customer's brokerage account. A `host` shows loader and success itself. */
export function useBrokerageFunding(host?: WalletFeedback): BrokerageFunding {
  const dispatch = useAppDispatch();
  const { portfolios_tab, settings } = useTranslations();
  const { feedback, success } = useWalletFeedback('brokerage-funding');
  const { showLoader, hideLoader, showSuccess } = host ?? feedback;
  const { submit, isSubmitting } = useSubmit();
  const brokerageId = useAppSelector(getAtPortfolioId);
  const isSwitchedOn = useAppSelector((state) => getFeatureFlagValue(state, 'internalTransfer'));
  const [funded, setFunded] = useState<{
    portfolio: Portfolio;
    availableCash: number;
    payOtherwise: () => void;
  }>();
  const [isChoosing, setChoosing] = useState(false);
  const navigation = use(NavigationContext);
  const lastRequest = useRef(0);

  const offer = (portfolio: Portfolio, payOtherwise: () => void) => {
    // The retirement scheme takes money from its own bank account only.
    const isPossible = isSwitchedOn && portfolio.fundSource !== FundSource.SRS;
    if (!brokerageId || !isPossible) return payOtherwise();
    // The loader gives up before a slow transfer does.
    if (isSubmitting) return;
    showLoader();
    // When a slow balance comes, the customer may be with another portfolio by now, or on another screen.
    const request = (lastRequest.current += 1);
    const isWanted = () => {
      if (request !== lastRequest.current) return false;
      hideLoader();
      return navigation?.isFocused() ?? true;
    };
    const show = ({ totalWithdrawableAmountWithBuffer }: CashBalance) => {
      if (!isWanted()) return;
      const balance = Number(totalWithdrawableAmountWithBuffer);
      if (balance <= 0) return payOtherwise();
      setFunded({ portfolio, payOtherwise, availableCash: balance || 0 });
      setChoosing(true);
    };
    const fail = (failure?: Failure) => {
      if (!isWanted()) return;
      showToast(failure?.response?.data?.message || settings.somethingWentWrong, { type: 'error' });
    };
    dispatch(fetchWlTotalCashBalance(brokerageId, portfolio.currency, show, fail));
  };

  const addFundsFromCapital = (amount: number) => {
    if (!brokerageId || !funded || isSubmitting) return;
    const { id, currency, name } = funded.portfolio;
    setChoosing(false);
    showLoader();
    const finish = () => {
      hideLoader();
      showSuccess(id, { amount: formatCurrencyAmount(amount, currency), to: name });
    };
    const fail = (_: string, failure?: Failure) => {
      hideLoader();
      const message = failure?.response?.data?.message || portfolios_tab.withdraw_error_text;
      showToast(message, { type: 'error' });
    };
    const transfer = {
      bankId: null,
      wealthPortfolioId: id,
      currency,
      amount,
      remarks: '',
      transferToWealth: true,
    } as const;
    submit<unknown>(
      (done, failed) => dispatch(addCashFromBuyingPower(brokerageId, transfer, done, failed)),
      {
        lookAt: 'balances',
        onDone: finish,
        onRefused: fail,
        onUnknown: hideLoader,
      },
    );
  };

  const sheets = (
    <>
      {funded && (
        <CommonWalletAddFundsPopup
          isVisible={isChoosing}
          availableCash={funded.availableCash}
          currency={funded.portfolio.currency as Currency}
          portfolioName={funded.portfolio.name}
          onDismiss={() => setChoosing(false)}
          onSubmit={addFundsFromCapital}
          onOtherMethod={() => {
            setChoosing(false);
            funded.payOtherwise();
          }}
        />
      )}
      <CommonWalletAddFundsSuccess {...success} portfolioType={funded?.portfolio.type} />
    </>
  );
  return { offer, sheets };
}
