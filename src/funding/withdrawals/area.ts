// What loads together when the first screen that moves money out or across opens.
export { PreWithdrawFunds } from '@/funding/withdrawals/managed/reason/PreWithdrawFunds';
export { WealthFundWithdrawal } from '@/funding/withdrawals/managed/form/WealthFundWithdrawal';
export { LowRiskPortfolios } from '@/wealth/catalogue/low-risk/LowRiskPortfolios';
export { ManageFundsScreen } from '@/funding/withdrawals/transfers/hub/ManageFundsScreen';
export { InternalTransfer } from '@/funding/withdrawals/transfers/InternalTransfer';
export { WithdrawToCash } from '@/funding/withdrawals/transfers/WithdrawToCash';
export { ActFundWithdrawalReason } from '@/funding/withdrawals/brokerage/reason/ActFundWithdrawalReason';
export { ActFundWithdrawal } from '@/funding/withdrawals/brokerage/withdrawal/ActFundWithdrawal';
export { ActFundWithdrawalSuccess } from '@/funding/withdrawals/brokerage/success/ActFundWithdrawalSuccess';
export { ConvertCurrencyScreen } from '@/funding/withdrawals/brokerage/conversion/ConvertCurrencyScreen';
export { ConversionHistoryScreen } from '@/funding/withdrawals/brokerage/history/ConversionHistoryScreen';
export { AddBankScreen } from '@/funding/withdrawals/banks/AddBankScreen';
export { BankListScreen } from '@/funding/withdrawals/banks/BankListScreen';
export { EditBankScreen } from '@/funding/withdrawals/banks/EditBankScreen';
export { NewBankListScreen } from '@/funding/withdrawals/banks/NewBankListScreen';
export { NewEditBankScreen } from '@/funding/withdrawals/banks/NewEditBankScreen';
