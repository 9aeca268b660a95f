import type { Translations } from '@/localisation/tables/en-sg/index';
import { mergeTexts } from '@/localisation/tables/texts';

import { app } from './app';
import { authLogin } from './auth-login';
import { authWelcome } from './auth-welcome';
import { home } from './home';
import { start } from './start';
import { ui } from './ui';
import { validation } from './validation';
import { wealthDashboard } from './wealth-dashboard';

/** Traditional Chinese for Hong Kong. */
export const TRANSLATIONS: Translations = mergeTexts(
  app,
  authLogin,
  authWelcome,
  home,
  start,
  ui,
  validation,
  wealthDashboard,
);
