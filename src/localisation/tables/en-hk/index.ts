import type { Translations } from '@/localisation/tables/en-sg/index';
import type { Changes } from '@/localisation/tables/texts';

import { app } from './app';
import { authLogin } from './auth-login';
import { authSignup } from './auth-signup';
import { authWelcome } from './auth-welcome';
import { fundingAddFunds } from './funding-add-funds';
import { fundingRecurring } from './funding-recurring';
import { fundingWithdrawals } from './funding-withdrawals';
import { home } from './home';
import { onboardingAssessment } from './onboarding-assessment';
import { onboardingDeclarations } from './onboarding-declarations';
import { onboardingFlow } from './onboarding-flow';
import { settings } from './settings';
import { wealthCatalogue } from './wealth-catalogue';
import { wealthCreate } from './wealth-create';
import { wealthDashboard } from './wealth-dashboard';

/** English for Hong Kong, where it differs from Singapore's. */
export const changes: Changes<Translations>[] = [
  app,
  authLogin,
  authSignup,
  authWelcome,
  fundingAddFunds,
  fundingRecurring,
  fundingWithdrawals,
  home,
  onboardingAssessment,
  onboardingDeclarations,
  onboardingFlow,
  settings,
  wealthCatalogue,
  wealthCreate,
  wealthDashboard,
];
