// What loads together when the first screen of recurring transfers opens.
export { StandingInstructions } from '@/funding/recurring/transfers/StandingInstructions';
export { FirstTransferDashboard } from '@/funding/recurring/transfers/FirstTransferDashboard';
export { TransferPlanIntroDashboard } from '@/funding/recurring/transfers/TransferPlanIntroDashboard';
export { AutoInvestFlow } from '@/funding/recurring/auto-invest/intro/AutoInvestFlow';
export { AutoInvestExploreScreen } from '@/funding/recurring/auto-invest/explore/AutoInvestExploreScreen';
export { AutoInvestSetupScreen } from '@/funding/recurring/auto-invest/setup/AutoInvestSetupScreen';
export { AutoInvestList } from '@/funding/recurring/auto-invest/list/AutoInvestList';
export { AutoInvestDetailsScreen } from '@/funding/recurring/auto-invest/details/AutoInvestDetailsScreen';
