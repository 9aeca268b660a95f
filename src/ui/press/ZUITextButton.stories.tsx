/*
 * Puts the text button in the component catalogue inside a row, where it isn't stretched across
 * the page, with controls for its colour type and disabled state.
 */
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUITextButton, type ZUITextButtonProps } from './ZUITextButton';

export default {
  title: 'TextButton',
  component: ZUITextButton,
  argTypes: {
    type: { control: 'radio', options: ['light', 'dark'] },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

export const Example: Story<ZUITextButtonProps> = (args) => (
  <View style={{ flexDirection: 'row' }}>
    <ZUITextButton {...args}>BUTTON</ZUITextButton>
  </View>
);
Example.args = { onPress: () => {} };
