/*
 * Shows the slider in the catalogue with its value kept in local state.
 */
import { type ComponentProps, useState } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUISlider } from './ZUISlider';

export default { title: 'Slider', component: ZUISlider } satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZUISlider>> = (args) => {
  // Updated when a slide is completed; the values reported on the way are dropped.
  const [value, setValue] = useState(20);
  return (
    <ZUISlider
      {...args}
      aria-label="Slider"
      value={value}
      onSlidingComplete={setValue}
      onValueChange={() => {}}
    />
  );
};
Example.args = { min: 0, max: 1000, stepSize: 10 };
