import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { Banner } from './ZUIBanner';

export default {
  title: 'Banner',
  component: Banner,
  argTypes: {
    type: {
      control: 'radio',
      options: ['success', 'error', 'default', 'warning'],
      defaultValue: 'default',
    },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof Banner>> = (args) => <Banner {...args} />;
Example.args = { text: 'Example Banner', showInfoIcon: true, type: 'default' };
