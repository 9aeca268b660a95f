import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUICollapsibleView } from './ZUICollapsibleView';

export default {
  title: 'CollapsibleView',
  component: ZUICollapsibleView,
  argTypes: { expanded: { control: 'boolean' } },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZUICollapsibleView>> = (args) => (
  <ZUICollapsibleView {...args}>
    <View style={{ width: 100, height: 100, backgroundColor: 'red' }} />
  </ZUICollapsibleView>
);
