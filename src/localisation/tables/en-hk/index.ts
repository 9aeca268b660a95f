import { TRANSLATIONS as singapore } from '@/localisation/tables/en-sg/index';
import { changeTexts } from '@/localisation/tables/texts';

import { app } from './app';
import { authLogin } from './auth-login';
import { authWelcome } from './auth-welcome';
import { home } from './home';
import { ui } from './ui';
import { validation } from './validation';

/** English for Hong Kong: Singapore's, but for what the files here say otherwise. */
export const TRANSLATIONS = changeTexts(
  singapore,
  app,
  authLogin,
  authWelcome,
  home,
  ui,
  validation,
);
