/*
 * Catalogue entry that draws the surface as a fixed 200 by 80 box around one word, starting at
 * elevation 1.
 */
import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { TextView } from '@/ui/text/TextView';

import { ZUISurface } from './ZUISurface';

export default {
  title: 'Surface',
  component: ZUISurface,
  argTypes: { elevation: { type: 'number' } },
} satisfies StoryDescription;

const style = {
  width: 200,
  height: 80,
  padding: 8,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/**
 * The args are spread after `style`, so a `style` among them replaces this box.
 */
export const Example: Story<ComponentProps<typeof ZUISurface>> = (args) => (
  <ZUISurface style={style} {...args}>
    <TextView>Surface</TextView>
  </ZUISurface>
);
Example.args = { elevation: 1 };
