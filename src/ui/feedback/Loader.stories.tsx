import type { ComponentProps } from 'react';
import { View } from 'react-native';

import type { Decorator, Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { Loader } from './Loader';

const BelowTop: Decorator = ({ children }) => <View style={{ marginTop: 20 }}>{children}</View>;

export default {
  title: 'shared/Loader',
  component: Loader,
  argTypes: {
    theme: { control: 'radio', options: ['dark', 'light', 'at'], defaultValue: 'dark' },
    text: { control: 'text' },
    color: { control: 'color' },
    withOverlay: { control: 'boolean' },
    size: { control: 'radio', options: ['small', 'large'], defaultValue: 'large' },
  },
  decorators: [BelowTop],
} satisfies StoryDescription;

export const DefaultInlineLoader: Story<ComponentProps<typeof Loader>> = (args) => (
  <Loader {...args} />
);
