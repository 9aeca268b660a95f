import { named, numbered } from '@/services/analytics/eventTable';
import { logEvent, logEventMoEngage } from '@/services/analytics/logEvent';
import type { CatalogueEntry } from '@/wealth/catalogue/store/records';

type Setting = 'Dashboard' | 'Onboarding';

const logClick = (action: string, type: string, setting: Setting, description: string) =>
  logEvent('select_portfolio_clicks', action, numbered(type, setting), description);

export function logViewPortfolio(
  { fundType, portfolioType }: Pick<CatalogueEntry, 'fundType' | 'portfolioType'>,
  setting: Setting,
) {
  const type = fundType ?? portfolioType;
  logClick('view_portfolio_click', type, setting, 'Click on view portfolio');
  logEventMoEngage('wl_view_portfolio', named({ portfolio_type: type }));
}

export const logChoosePortfolio = ({ portfolioType }: CatalogueEntry, setting: Setting) =>
  logClick('create_account_click', portfolioType, setting, 'Click on invest');
