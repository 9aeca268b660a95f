import type { TargetPriceAlert } from '@/trade/holdings-watch/alerts/targetPriceAlert';

export interface CreatePriceAlertParams {
  stockId: string;
  isEditFlow: boolean;
  /** For an edit, the alert as the list holds it. */
  alertData: Pick<TargetPriceAlert, 'ticker' | 'alertType'> &
    Partial<Pick<TargetPriceAlert, 'alertId' | 'country' | 'assetClass'>> & {
      currency?: string;
      targetPriceValue?: string;
      sourceScreen: string;
    };
}
