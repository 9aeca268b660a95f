import { mergeTexts } from '@/localisation/tables/texts';

import { app } from './app';
import { authLogin } from './auth-login';
import { authWelcome } from './auth-welcome';
import { home } from './home';
import { start } from './start';
import { ui } from './ui';
import { validation } from './validation';
import { wealthDashboard } from './wealth-dashboard';

/** English for Singapore, part of the start. Its type is the form of every other table. */
export const TRANSLATIONS = mergeTexts(
  app,
  authLogin,
  authWelcome,
  home,
  start,
  ui,
  validation,
  wealthDashboard,
);

export type Translations = typeof TRANSLATIONS;
