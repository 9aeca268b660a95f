/*
 * Shows HeroButton in the component catalogue, with controls for its caption, look and disabled
 * state.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { Plus } from '@/forms-charts/icons/Plus';

import { HeroButton } from './HeroButton';

export default {
  title: 'HeroButton',
  component: HeroButton,
  argTypes: {
    label: { control: 'text', defaultValue: 'Add funds' },
    type: { control: 'radio', options: ['default', 'neutral'], defaultValue: 'default' },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof HeroButton>> = (args) => <HeroButton {...args} />;
// The icon and the handler have no control above, so they get fixed values here.
Example.args = { icon: Plus, onPress: action('onPress') };
