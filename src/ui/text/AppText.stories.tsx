/*
 * Shows `AppText` in the component catalogue with controls for its look. The choices for variant,
 * font and type come from the lists that `AppText` exports, so an entry added there appears here
 * without an edit.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { APP_TEXT_FONTS, APP_TEXT_TYPES, APP_TEXT_VARIANTS, AppText } from './AppText';

export default {
  title: 'shared/AppText',
  component: AppText,
  argTypes: {
    variant: { control: 'select', options: APP_TEXT_VARIANTS },
    color: { control: 'color' },
    animated: { control: 'boolean' },
    centered: { control: 'boolean' },
    underlined: { control: 'boolean' },
    font: { control: 'radio', options: APP_TEXT_FONTS, defaultValue: 'primary' },
    type: { control: 'select', options: APP_TEXT_TYPES },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof AppText>> = (args) => (
  <AppText {...args}>Any text</AppText>
);
