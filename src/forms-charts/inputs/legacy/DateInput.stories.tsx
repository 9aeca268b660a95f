import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { DateInput } from './DateInput';

const { DARK, LIGHT, AT } = AppSupportedThemes;

export default {
  title: 'widgets/DateInput',
  component: DateInput,
  argTypes: {
    value: { control: 'text' },
    componentTheme: { control: 'radio', options: [DARK, LIGHT, AT], defaultValue: DARK },
    iconColor: { control: 'color' },
    label: { control: 'text' },
    placeholder: { control: 'text' },
    confirmCta: { control: 'text' },
    cancelCta: { control: 'text' },
    error: { control: 'text' },
    disabled: { control: 'boolean' },
  },
  args: { confirmCta: 'Confirm', cancelCta: 'Cancel', onChange: action('onChange') },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof DateInput>> = (args) => <DateInput {...args} />;
