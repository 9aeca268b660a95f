// What loads together when the first screen of goals or of children’s portfolios opens.
export { GoalsScreen } from '@/goals-kids/goals/GoalsScreen';
export { SelectGoalsScreen } from '@/goals-kids/goals/SelectGoalsScreen';
export { GoalSetupScreen } from '@/goals-kids/goals/GoalSetupScreen';
export { GoalSummaryScreen } from '@/goals-kids/goals/GoalSummaryScreen';
export { GoalsSuccessScreen } from '@/goals-kids/goals/GoalsSuccessScreen';
export { KidsIntro } from '@/goals-kids/kids/KidsIntro';
export { KidsSelectPortfolioScreen } from '@/goals-kids/kids/KidsSelectPortfolioScreen';
export { AddChildScreen } from '@/goals-kids/kids/AddChildScreen';
export { TagChildScreen } from '@/goals-kids/kids/TagChildScreen';
export { ManageFamilyScreen } from '@/goals-kids/kids/ManageFamilyScreen';
export { KidsPortfolioSuccessScreen } from '@/goals-kids/kids/KidsPortfolioSuccessScreen';
