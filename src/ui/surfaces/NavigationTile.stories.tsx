import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { Plus } from '@/forms-charts/icons/Plus';

import { NavigationTile } from './NavigationTile';

export default {
  title: 'shared/NavigationTile',
  component: NavigationTile,
  argTypes: {
    title: { control: 'text', defaultValue: 'Title' },
    helpText: { control: 'text', defaultValue: 'Where it leads' },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof NavigationTile>> = (args) => (
  <NavigationTile {...args} />
);
Default.args = { icon: Plus, onPress: action('onPress') };
