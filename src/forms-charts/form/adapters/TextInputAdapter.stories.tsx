import { action } from '@/devtools/catalogue/actions';
import { MarginDecorator } from '@/devtools/catalogue/MarginDecorator';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { Calendar } from '@/forms-charts/icons/Calendar';

import { TextInputAdapter, type TextInputAdapterProps } from './TextInputAdapter';

export default {
  title: 'adapters/TextInputAdapter',
  component: TextInputAdapter,
  argTypes: {
    theme: { control: 'radio', options: ['at', 'light', 'dark'], defaultValue: 'at' },
    mode: { control: 'radio', options: ['flat', 'outlined'], defaultValue: 'outlined' },
    disabled: { control: 'boolean' },
    info: { control: 'text', defaultValue: '' },
    showInfo: { control: 'boolean', defaultValue: true },
    error: { control: 'text', defaultValue: '' },
  },
  args: {
    onIconPress: action('onIconPress'),
    onFocus: action('onFocus'),
    onChange: action('onChange'),
    label: 'Label',
    placeholder: 'Placeholder',
  },
  decorators: [MarginDecorator],
} satisfies StoryDescription;

const TextInputAdapterTemplate = (args: TextInputAdapterProps) => <TextInputAdapter {...args} />;

export const Default: Story<TextInputAdapterProps> = (args) => (
  <TextInputAdapterTemplate {...args} />
);
Default.storyName = 'Default (AT)';

export const Light: Story<TextInputAdapterProps> = (args) => <TextInputAdapterTemplate {...args} />;
Light.args = { theme: 'light' };

export const Dark: Story<TextInputAdapterProps> = (args) => <TextInputAdapterTemplate {...args} />;
Dark.args = { theme: 'dark' };

export const TextAndIcon: Story<TextInputAdapterProps> = (args) => (
  <TextInputAdapterTemplate {...args} />
);
TextAndIcon.storyName = 'TextInput with icon';
TextAndIcon.args = { icon: Calendar };
TextAndIcon.argTypes = {
  iconPosition: { control: 'radio', options: ['left', 'right'], defaultValue: 'right' },
  iconDisabled: { control: 'boolean' },
};
