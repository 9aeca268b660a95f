/*
 * Catalogue entry that spreads its args into ActStockHeader as props, with a switch for
 * isVertical; no outside-hours price is set, so the live price line is shown.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ActStockHeader } from './StockHeader';

export default {
  title: 'trade/ActStockHeader',
  component: ActStockHeader,
  argTypes: { isVertical: { control: 'boolean' } },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof ActStockHeader>> = (args) => (
  <ActStockHeader {...args} />
);
Default.args = {
  ticker: 'AAPL',
  country: 'US',
  currency: 'USD',
  currentPrice: 251.3,
  lastClosingPrice: 248.9,
};
