/*
 * Shows the bar half full, with controls for share, tone and size. The label stands after the
 * spread arguments, so it stays "Progress" whatever they hold.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ProgressBarV2 } from './ProgressBarV2';

export default {
  title: 'ProgressBarV2',
  component: ProgressBarV2,
  argTypes: {
    progress: { control: { type: 'number', min: 0, max: 1 }, defaultValue: 0.5 },
    tone: { control: 'radio', options: ['primary', 'critical'], defaultValue: 'primary' },
    size: { control: 'radio', options: ['regular', 'large'], defaultValue: 'regular' },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ProgressBarV2>> = (args) => (
  <ProgressBarV2 {...args} aria-label="Progress" />
);
