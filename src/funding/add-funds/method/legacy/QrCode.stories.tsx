/*
 * Shows QrCode in the story catalogue, with a radio control that switches componentTheme between
 * dark and light, starting at light.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { QrCode } from './QrCode';

export default {
  title: 'shared/QrCode',
  component: QrCode,
  argTypes: {
    componentTheme: { control: 'radio', options: ['dark', 'light'], defaultValue: 'light' },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof QrCode>> = (args) => <QrCode {...args} />;
