import { addPackage } from '@/ui/testIds';

export const ForecastPageTestIDs = addPackage({ CONFIRM: 'confirm', SAVINGS: 'savings' });

export const EditForecastTestIDs = addPackage({
  LUMPSUM_DEPOSIT: 'lumpsum_deposit',
  EDIT_LUMPSUM: 'edit_lumpsum',
  MONTHLY_DEPOSIT: 'monthly_deposit',
  EDIT_MONTHLY: 'edit_monthly',
  DURATION_MINUS: 'duration_minus',
  DURATION_PLUS: 'duration_plus',
  EDIT_DURATION: 'edit_duration',
  UPDATE_FORECAST: 'update_forecast',
  SAVINGS: 'savings',
});

export const ThemePortfolioDataTestIDs = addPackage({ CUSTOM_POPUP: 'custom_popup' });
