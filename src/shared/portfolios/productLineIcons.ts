import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as pie from '@/forms-charts/icons/phosphor/chart-pie-slice';
import * as coins from '@/forms-charts/icons/phosphor/coins';
import * as trend from '@/forms-charts/icons/phosphor/trend-up';
import { InvestmentTypeEnum } from '@/home/store/investmentTypes';

export const productLineIcons = {
  [InvestmentTypeEnum.MANAGED_PORTFOLIOS]: createIcon(pie.regular, phosphor),
  [InvestmentTypeEnum.BROKERAGE]: createIcon(trend.regular, phosphor),
  [InvestmentTypeEnum.CASH_MANAGEMENT]: createIcon(coins.regular, phosphor),
};
