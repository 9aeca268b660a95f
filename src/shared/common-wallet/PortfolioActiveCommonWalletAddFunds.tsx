import { CommonWalletAddFunds, type CommonWalletAddFundsProps } from './CommonWalletAddFunds';
import { CommonWalletAddFundsSuccess } from './CommonWalletAddFundsSuccess';
import { useWalletFeedback, type WalletFeedback } from './useWalletFeedback';

/** Adding funds from a portfolio's own page, with its loader and its success. */
export function PortfolioActiveCommonWalletAddFunds(
  props: Omit<CommonWalletAddFundsProps, keyof WalletFeedback>,
) {
  const { feedback, success } = useWalletFeedback('Portfolio-Active-Common-Wallet');
  return (
    <>
      <CommonWalletAddFunds {...props} {...feedback} />
      <CommonWalletAddFundsSuccess {...success} portfolioType={props.portfolio.type} />
    </>
  );
}
