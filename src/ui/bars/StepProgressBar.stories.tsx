/*
 * Shows the step bar in the component catalogue, starting at step 2 of 5, with both numbers open
 * to change and a fixed label for screen readers.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { StepProgressBar } from './StepProgressBar';

export default {
  title: 'StepProgressBar',
  component: StepProgressBar,
  argTypes: {
    step: { control: 'number', defaultValue: 2 },
    totalSteps: { control: 'number', defaultValue: 5 },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof StepProgressBar>> = (args) => (
  <StepProgressBar {...args} aria-label="Steps" />
);
