import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { EtfDetailsParams } from '@/wealth/create/custom/params';

import { ETF_CARD_EVENTS } from './events';

/** "View more" on an ETF's card. */
export function useOpenEtf() {
  const { navigate } = useAppNavigation();
  return (params: EtfDetailsParams) => {
    logAnalytics(ETF_CARD_EVENTS.VIEW_MORE(params.portfolioType));
    navigate(Routes.ETF_DETAILS, params);
  };
}
