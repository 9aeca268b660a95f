import { Routes } from '@/constants/routes';
import type { Portfolio } from '@/store/portfolio/records';

/** What the screens behind the sections are told about their portfolio. */
export const subScreenParams = ({ id, currency, type, status }: Portfolio) => ({
  id,
  currency,
  type,
  status,
  previousScreen: Routes.ACTIVE_PORTFOLIO,
});
