/*
 * Shows CopyText in the catalogue, with controls for its text, colours, theme and icon.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { APP_TEXT_VARIANTS } from '@/ui/text/AppText';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { CopyText } from './CopyText';

const { DARK, LIGHT, AT } = AppSupportedThemes;

/**
 * The defaults of `textVariant` and `showIcon` repeat those of CopyText itself, so the two places
 * have to change together.
 */
export default {
  title: 'shared/CopyText',
  component: CopyText,
  argTypes: {
    value: { control: 'text' },
    theme: { control: 'radio', options: [DARK, LIGHT, AT], defaultValue: DARK },
    textLabel: { control: 'text' },
    textVariant: { control: 'select', options: APP_TEXT_VARIANTS, defaultValue: 'caption1' },
    textColor: { control: 'color' },
    iconColor: { control: 'color' },
    showIcon: { control: 'boolean', defaultValue: true },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof CopyText>> = (args) => <CopyText {...args} />;
// `onCopy` is logged only after the copying has worked, so a press that fails leaves no entry.
Default.args = { textLabel: 'Copy label', value: 'value to copy', onCopy: action('onCopy') };
