import { type ComponentProps, useEffect } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { useAppDispatch } from '@/store/hooks';
import { setFundamentalEstimateMetricData } from '@/trade/security/store/slice';

import { ForecastTable } from './StockForecastTable';

export default {
  title: 'trade/ForecastTable',
  component: ForecastTable,
} satisfies StoryDescription;

const stockId = 'SAMPLE:US';

const data = [2025, 2026, 2027].map((year, index) => ({
  year,
  data: [
    { property: 'Revenue', value: `${4_200_000 + index * 310_000}`, changePerc: 7.4 },
    { property: 'Net income', value: `${610_000 - index * 45_000}`, changePerc: -6.9 },
  ],
}));

export const Default: Story<ComponentProps<typeof ForecastTable>> = (args) => {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(setFundamentalEstimateMetricData({ stockId, data }));
  }, [dispatch]);
  return <ForecastTable {...args} />;
};
Default.args = { stockId, currencySymbol: 'US$' };
