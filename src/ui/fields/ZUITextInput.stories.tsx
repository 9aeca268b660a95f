import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { Copy } from '@/forms-charts/icons/Copy';

import { ZUITextInput } from './ZUITextInput';

export default {
  title: 'TextInput',
  component: ZUITextInput,
  argTypes: {
    state: { control: 'select', options: ['default', 'success', 'error', 'disabled'] },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZUITextInput>> = (args) => (
  <ZUITextInput {...args} />
);
Example.args = {
  state: 'default',
  actionButtonIcon: Copy,
  onActionButtonPress: () => {},
  placeholder: 'Placeholder',
  label: 'Label',
  infoMessage: 'Info message',
};
