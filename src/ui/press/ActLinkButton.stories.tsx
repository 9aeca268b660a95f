/*
 * Shows ActLinkButton in the catalogue, with switches for its disabled and full-width states.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ActLinkButton } from './ActLinkButton';

export default {
  title: 'trade/ActLinkButton',
  component: ActLinkButton,
  argTypes: { disabled: { control: 'boolean' }, fullWidth: { control: 'boolean' } },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof ActLinkButton>> = (args) => (
  <ActLinkButton {...args}>View details</ActLinkButton>
);
// These reach the button as props. The label isn't among them: the story's own children would
// replace it.
Default.args = { fullWidth: true, onPress: action('onPress') };
