import { type ComponentProps, useState } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { EditInputField } from './EditInputField';

export default {
  title: 'trade/EditInputField',
  component: EditInputField,
  argTypes: { currency: { control: 'radio', options: ['USD', 'HKD', 'SGD'] } },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof EditInputField>> = (args) => {
  const [value, setValue] = useState('');
  return <EditInputField {...args} fieldValue={value} handleTextOnChange={setValue} />;
};
Default.args = {
  strings: { edit_note: 'The amount to invest each month' },
  showError: false,
  errorType: 'Enter at least US$5',
  infoText: 'The order is placed at the next opening.',
  currency: 'USD',
  country: 'US',
  handleOnFocus: action('handleOnFocus'),
};
