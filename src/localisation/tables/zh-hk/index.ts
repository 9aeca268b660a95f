import type { Translations } from '@/localisation/tables/en-sg/index';
import type { Changes } from '@/localisation/tables/texts';

import { app } from './app';
import { authLogin } from './auth-login';
import { authWelcome } from './auth-welcome';
import { content } from './content';
import { fundingRecurring } from './funding-recurring';
import { home } from './home';
import { onboardingAssessment } from './onboarding-assessment';
import { settings } from './settings';
import { start } from './start';
import { ui } from './ui';
import { validation } from './validation';
import { wealthCatalogue } from './wealth-catalogue';
import { wealthCreate } from './wealth-create';
import { wealthDashboard } from './wealth-dashboard';
import { wealthGuaranteedCash } from './wealth-guaranteed-cash';

/** Traditional Chinese for Hong Kong. What is missing here stays English. */
export const changes: Changes<Translations>[] = [
  app,
  authLogin,
  authWelcome,
  content,
  fundingRecurring,
  home,
  onboardingAssessment,
  settings,
  start,
  ui,
  validation,
  wealthCatalogue,
  wealthCreate,
  wealthDashboard,
  wealthGuaranteedCash,
];
