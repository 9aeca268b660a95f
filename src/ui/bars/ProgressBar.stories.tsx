/*
 * Shows the bar filled to a tenth, with a control that keeps the number between 0 and 1.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ProgressBar } from './ProgressBar';

export default {
  title: 'ProgressBar',
  component: ProgressBar,
  argTypes: { progress: { control: { type: 'number', min: 0, max: 1 }, defaultValue: 0.1 } },
} satisfies StoryDescription;

/**
 * The row makes the track's `flexGrow` and `flexBasis` act on its width.
 */
export const Example: Story<ComponentProps<typeof ProgressBar>> = (args) => (
  <View style={{ flexDirection: 'row' }}>
    <ProgressBar {...args} />
  </View>
);
