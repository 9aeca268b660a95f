// The steps of the onboarding in which money comes in.
export { AddFundTransferPlanStep } from './add-funds/basket/AddFundTransferPlanStep';
export { ActChooseTransferMethod } from './add-funds/brokerage/ActChooseTransferMethod';
export { AddFunds } from './add-funds/entry/onboarding/AddFunds';
export { Transaction } from './add-funds/legacy/Transaction';
export { TransferPlanB } from './add-funds/method/TransferPlanB';
export { SRSAddFundsStep, SRSAdditionalDetailsStep } from './recurring/srs/srsSteps';
export { SetupTransferPlan } from './recurring/transfer-plan/form/SetupTransferPlan';
export { TransferInstruction } from './recurring/transfer-plan/instruction/TransferInstruction';
export { FirstTransferScreen } from './recurring/transfer-plan/intro/FirstTransferScreen';
export { TransferPlanIntroScreen } from './recurring/transfer-plan/intro/TransferPlanIntroScreen';
export { OnboardingTransferSummary } from './recurring/transfer-plan/summary/OnboardingTransferSummary';
