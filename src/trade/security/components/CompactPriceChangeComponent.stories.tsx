/*
 * Puts the compact price line in the catalogue. Price and percent are text controls, as the
 * component draws them without formatting, and a radio control picks the change type behind colour
 * and arrow.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { CompactPriceChangeComponent } from './CompactPriceChangeComponent';

export default {
  title: 'trade/CompactPriceChange',
  component: CompactPriceChangeComponent,
  argTypes: {
    currentPrice: { control: 'text', defaultValue: '689.20' },
    changePercent: { control: 'text', defaultValue: '0.74' },
    changeType: {
      control: 'radio',
      options: ['positive', 'negative', 'neutral'],
      defaultValue: 'positive',
    },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof CompactPriceChangeComponent>> = (args) => (
  <CompactPriceChangeComponent {...args} />
);
