import type { Translations } from '@/localisation/tables/en-sg/index';
import type { Changes } from '@/localisation/tables/texts';

import { authLogin } from './auth-login';
import { authSignup } from './auth-signup';
import { authWelcome } from './auth-welcome';
import { formsCharts } from './forms-charts';
import { fundingAddFunds } from './funding-add-funds';
import { fundingWithdrawals } from './funding-withdrawals';
import { home } from './home';
import { onboardingAssessment } from './onboarding-assessment';
import { onboardingDeclarations } from './onboarding-declarations';
import { onboardingFlow } from './onboarding-flow';
import { settings } from './settings';
import { tradeHoldingsWatch } from './trade-holdings-watch';
import { wealthCatalogue } from './wealth-catalogue';
import { wealthDashboard } from './wealth-dashboard';
import { wealthGuaranteedCash } from './wealth-guaranteed-cash';

/** English for Australia, where it differs from Singapore's. */
export const changes: Changes<Translations>[] = [
  authLogin,
  authSignup,
  authWelcome,
  formsCharts,
  fundingAddFunds,
  fundingWithdrawals,
  home,
  onboardingAssessment,
  onboardingDeclarations,
  onboardingFlow,
  settings,
  tradeHoldingsWatch,
  wealthCatalogue,
  wealthDashboard,
  wealthGuaranteedCash,
];
