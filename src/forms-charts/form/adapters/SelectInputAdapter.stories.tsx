import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import { MarginDecorator } from '@/devtools/catalogue/MarginDecorator';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { useArgs } from '@/devtools/catalogue/useArgs';

import { DEFAULT_ICON, SelectInputAdapter } from './SelectInputAdapter';

type SelectArgs = ComponentProps<typeof SelectInputAdapter<string>>;

const onSelect = action('onSelect');

export default {
  title: 'adapters/SelectInputAdapter',
  component: SelectInputAdapter,
  argTypes: {
    theme: { control: 'radio', options: ['at', 'light', 'dark'], defaultValue: 'at' },
    disabled: { control: 'boolean' },
    error: { control: 'text', defaultValue: '' },
    iconColor: { control: 'color', defaultValue: DEFAULT_ICON.COLOR },
    iconSize: { control: 'number', defaultValue: DEFAULT_ICON.SIZE },
  },
  args: {
    onSelect,
    onDropdownDismiss: action('onDropdownDismiss'),
    label: 'Dropdown Label',
    placeholder: 'Placeholder',
    menuItems: [
      { label: 'label 1', value: 'value 1', disabled: false },
      { label: 'label 2', value: 'value 2', disabled: false },
      { label: 'label 3 (disabled)', value: 'disabled menu item', disabled: true },
    ],
  },
  decorators: [MarginDecorator],
} satisfies StoryDescription;

const SelectInputAdapterTemplate = (args: SelectArgs) => <SelectInputAdapter {...args} />;

function useSelect() {
  const { args, updateArgs } = useArgs<SelectArgs>();
  return {
    value: args.value,
    onSelect: (value: string) => {
      onSelect(value);
      updateArgs({ value });
    },
  };
}

export const Default: Story<SelectArgs> = (args) => (
  <SelectInputAdapterTemplate {...args} {...useSelect()} />
);
Default.storyName = 'Default (Light)';
Default.args = { theme: 'light' };

export const AtTheme: Story<SelectArgs> = (args) => (
  <SelectInputAdapterTemplate {...args} {...useSelect()} />
);
AtTheme.args = { theme: 'at' };

export const Dark: Story<SelectArgs> = (args) => (
  <SelectInputAdapterTemplate {...args} {...useSelect()} />
);
Dark.args = { theme: 'dark' };
