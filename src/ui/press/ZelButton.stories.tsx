/*
 * Shows the four variants of the button one under another, fed by the same args, so that a change
 * of size or state can be compared across them.
 */
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZelButton, type ZelButtonProps } from './ZelButton';

export default {
  title: 'Button',
  component: ZelButton,
  argTypes: {
    size: { control: 'radio', options: ['small', 'medium', 'large'] },
    type: {
      control: 'radio',
      options: [
        'material',
        'primary',
        'secondary',
        'neutral',
        'positive',
        'critical',
        'warning',
        'inverse',
      ],
    },
    showLoader: { control: 'boolean' },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

/**
 * `variant` stands after the spread and so wins over one in the args.
 */
export const Example: Story<ZelButtonProps> = (args) => (
  <View style={{ alignItems: 'center', justifyContent: 'center', marginTop: 100, gap: 32 }}>
    <ZelButton {...args} variant="primary">
      Primay
    </ZelButton>
    <ZelButton {...args} variant="secondary">
      Secondary
    </ZelButton>
    <ZelButton {...args} variant="tertiary">
      Tertiary
    </ZelButton>
    <ZelButton {...args} variant="plain">
      Plain
    </ZelButton>
  </View>
);
// The story starts at 'medium', whereas the button without a `size` is 'large'.
Example.args = { size: 'medium', onPress: () => {} };
