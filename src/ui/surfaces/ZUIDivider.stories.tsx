import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUIDivider } from './ZUIDivider';

export default {
  title: 'Divider',
  component: ZUIDivider,
  argTypes: {
    variant: { control: 'radio', options: ['small', 'medium', 'large'] },
    label: { control: 'text', defaultValue: 'Or' },
    showLabel: { control: 'boolean' },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZUIDivider>> = (args) => <ZUIDivider {...args} />;
Example.args = { variant: 'medium' };
