import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { Copy } from '@/forms-charts/icons/Copy';

import { ZelTextInput } from './ZelTextInput';

export default {
  title: 'TextInputV2',
  component: ZelTextInput,
  argTypes: {
    state: { control: 'select', options: ['default', 'success', 'error', 'disabled'] },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZelTextInput>> = (args) => (
  <ZelTextInput {...args} />
);
Example.args = {
  state: 'default',
  actionButtonIcon: Copy,
  onActionButtonPress: () => {},
  placeholder: 'Placeholder',
  label: 'Label',
  infoMessage: 'Info message',
};
