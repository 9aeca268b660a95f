/*
 * Shows one radio button in the catalogue without a group around it, so `status` alone decides
 * whether it is drawn as checked.
 */
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUIRadioButton, type ZUIRadioButtonProps } from './ZUIRadioButton';

export default {
  title: 'RadioButton',
  component: ZUIRadioButton,
  argTypes: { status: { control: 'radio', options: ['checked', 'unchecked'] } },
} satisfies StoryDescription;

export const Example: Story<ZUIRadioButtonProps> = (args) => (
  <View style={{ alignItems: 'flex-start' }}>
    <ZUIRadioButton {...args} />
  </View>
);
// Without a `status` it starts unchecked.
Example.args = { value: 'Radio' };
