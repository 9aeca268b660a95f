/*
 * Shows the popup in the catalogue and closes it on either answer. The popup has no prop for being
 * open, so the story holds that state and takes it off the tree.
 */
import { type ComponentProps, useState } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { Popup } from './ConfirmPopup';

export default { title: 'trade/Popup', component: Popup } satisfies StoryDescription;

const logPrimary = action('onPrimaryAction');
const logSecondary = action('onSecondaryAction');

export const Default: Story<ComponentProps<typeof Popup>> = (args) => {
  const [isOpen, setOpen] = useState(true);
  // Makes a handler that logs the answer, then closes. Nothing here opens the popup again until
  // the story is mounted anew.
  const close = (log: () => void) => () => {
    log();
    setOpen(false);
  };
  return (
    isOpen && (
      <Popup {...args} onPrimaryAction={close(logPrimary)} onSecondaryAction={close(logSecondary)}>
        <ZUITextView>Cancel this order?</ZUITextView>
      </Popup>
    )
  );
};
Default.args = { primaryActionText: 'Cancel order', secondaryActionText: 'Keep it' };
