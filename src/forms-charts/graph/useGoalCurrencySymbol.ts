import { StockCurrencyEnum } from '@/constants/trade';
import { currencySign } from '@/localisation/amounts';

/** Goals exist in Australia only. */
export const useGoalCurrencySymbol = () => currencySign[StockCurrencyEnum.AUD];
