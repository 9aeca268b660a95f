/*
 * Shows SlideButton in the component catalogue, with controls for its disabled and loading states.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { SlideButton } from './SlideButton';

export default {
  title: 'shared/SlideButton',
  component: SlideButton,
  argTypes: { disabled: { control: 'boolean' }, showLoader: { control: 'boolean' } },
  notes: 'Places an order. A tap does nothing; keys and screen readers press it like a button.',
} satisfies StoryDescription;

/**
 * The label and the handler come from the args below, while the controls can switch the two states
 * on top of them.
 */
export const Default: Story<ComponentProps<typeof SlideButton>> = (args) => (
  <SlideButton {...args} />
);
Default.args = { label: 'Slide to place order', onSlideComplete: action('onSlideComplete') };
