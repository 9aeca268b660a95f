/*
 * Puts the index card in the catalogue; its args set the price 5.1 above the last close of 684.1,
 * a rise of about 0.75%.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { MarketIndexCard } from './MarketIndexCard';

export default {
  title: 'trade/MarketIndexCard',
  component: MarketIndexCard,
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof MarketIndexCard>> = (args) => (
  <MarketIndexCard {...args} />
);
Default.args = {
  displayName: 'S&P 500',
  ticker: 'SPY',
  country: 'US',
  currentPrice: 689.2,
  lastClosingPrice: 684.1,
};
