/*
 * Two catalogue entries show the self-filling bar, one for each look.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { LinearProgressBar, ZUILinearProgressBar } from './LinearProgressBar';

/**
 * The controls are written for `LinearProgressBar`. `ZUILinearProgressBar` shares `progressText`
 * with it but takes its colours from the theme and has no `screenTheme`.
 */
export default {
  title: 'widgets/LinearProgressBar',
  component: LinearProgressBar,
  argTypes: {
    progressText: { control: 'text', defaultValue: 'progress text' },
    screenTheme: { control: 'radio', options: ['light', 'dark'], defaultValue: 'light' },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof LinearProgressBar>> = (args) => (
  <LinearProgressBar {...args} />
);

/** In the look of the kit. */
export const Kit: Story<ComponentProps<typeof ZUILinearProgressBar>> = (args) => (
  <ZUILinearProgressBar {...args} />
);
