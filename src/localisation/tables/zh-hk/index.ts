import type { Translations } from '@/localisation/tables/en-sg/index';
import type { Changes } from '@/localisation/tables/texts';

import { app } from './app';
import { authLogin } from './auth-login';
import { authSignup } from './auth-signup';
import { authWelcome } from './auth-welcome';
import { inBrowser } from './browser';
import { content } from './content';
import { formsCharts } from './forms-charts';
import { fundingAddFunds } from './funding-add-funds';
import { fundingRecurring } from './funding-recurring';
import { fundingWithdrawals } from './funding-withdrawals';
import { goalsKids } from './goals-kids';
import { home } from './home';
import { onboardingAssessment } from './onboarding-assessment';
import { onboardingDeclarations } from './onboarding-declarations';
import { onboardingFlow } from './onboarding-flow';
import { onboardingIdentity } from './onboarding-identity';
import { settings } from './settings';
import { start } from './start';
import { tradeBasketsStories } from './trade-baskets-stories';
import { tradeDiscover } from './trade-discover';
import { tradeHoldingsWatch } from './trade-holdings-watch';
import { tradeOrders } from './trade-orders';
import { tradeSecurity } from './trade-security';
import { ui } from './ui';
import { validation } from './validation';
import { wealthCatalogue } from './wealth-catalogue';
import { wealthCreate } from './wealth-create';
import { wealthDashboard } from './wealth-dashboard';
import { wealthGuaranteedCash } from './wealth-guaranteed-cash';
import { wealthInformation } from './wealth-information';

/** Traditional Chinese for Hong Kong. */
export const changes: Changes<Translations>[] = [
  app,
  authLogin,
  authSignup,
  authWelcome,
  content,
  formsCharts,
  fundingAddFunds,
  fundingRecurring,
  fundingWithdrawals,
  goalsKids,
  home,
  onboardingAssessment,
  onboardingDeclarations,
  onboardingFlow,
  onboardingIdentity,
  settings,
  start,
  tradeBasketsStories,
  tradeDiscover,
  tradeHoldingsWatch,
  tradeOrders,
  tradeSecurity,
  ui,
  validation,
  wealthCatalogue,
  wealthCreate,
  wealthDashboard,
  wealthGuaranteedCash,
  wealthInformation,
  inBrowser,
];
