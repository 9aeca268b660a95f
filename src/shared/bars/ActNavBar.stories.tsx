/*
 * Shows `ActNavBar` in the component catalogue with a title and a toggle for `showMenu`. The
 * shared value stays at 0, which holds the title in its unscrolled colour.
 */
import type { ComponentProps } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ActNavBar } from './ActNavBar';

export default {
  title: 'trade/ActNavBar',
  component: ActNavBar,
  argTypes: { showMenu: { control: 'boolean' } },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof ActNavBar>> = (args) => (
  <ActNavBar {...args} scrolledAnimValue={useSharedValue(0)} />
);
Default.args = { title: 'Trade', showMenu: true };
