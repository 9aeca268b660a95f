/*
 * Catalogue entry for the card header, with text controls for its title and description.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZelCardHeader } from './ZelCardHeader';

export default {
  title: 'CardHeader',
  component: ZelCardHeader,
  argTypes: {
    title: { control: 'text', defaultValue: 'Title' },
    description: { control: 'text', defaultValue: 'Description' },
  },
} satisfies StoryDescription;

/**
 * Sets no args itself; the header gets what the catalogue passes in.
 */
export const Example: Story<ComponentProps<typeof ZelCardHeader>> = (args) => (
  <ZelCardHeader {...args} />
);
