/*
 * Puts the page of thanks in the catalogue, with one story that passes its args straight on. The
 * default args show it for 3000 milliseconds and log both callbacks through `action`.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ActThankYouModal } from './ActThankYouModal';

export default {
  title: 'trade/ActThankYouModal',
  component: ActThankYouModal,
  notes: 'Shows for as many milliseconds as `timer` says, and again with each new value.',
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof ActThankYouModal>> = (args) => (
  <ActThankYouModal {...args} />
);
Default.args = {
  timer: 3000,
  caption: 'Thank you',
  subText: 'We have received your request.',
  onMount: action('onMount'),
  onUnmount: action('onUnmount'),
};
