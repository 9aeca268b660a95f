/*
 * Shows the strip at step 3 of 8, with controls for both numbers. Its ref holds false, so the bar
 * jumps to its place when a number changes.
 */
import { type ComponentProps, useRef } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ProgressBarOnboarding } from './ProgressBarOnboarding';

export default {
  title: 'ProgressBarOnboarding',
  component: ProgressBarOnboarding,
  argTypes: {
    step: { control: 'number', defaultValue: 3 },
    totalSteps: { control: 'number', defaultValue: 8 },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ProgressBarOnboarding>> = (args) => (
  <ProgressBarOnboarding {...args} animate={useRef(false)} />
);
// An empty handler, since there is no list to open here.
Example.args = { onPress: () => {} };
