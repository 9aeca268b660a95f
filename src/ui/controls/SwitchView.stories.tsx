/*
 * One catalogue entry shows the switch, with controls for its theme, icons and disabled state.
 */
import { type ComponentProps, useState } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { SwitchView } from './SwitchView';

const { LIGHT, DARK, AT } = AppSupportedThemes;

export default {
  title: 'shared/SwitchView',
  component: SwitchView,
  argTypes: {
    theme: { control: 'radio', options: [LIGHT, DARK, AT], defaultValue: AT },
    hideIcons: { control: 'boolean' },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof SwitchView>> = (args) => {
  // The switch keeps no state, so the story does. `value` and `onValueChange` come after `args`,
  // which therefore cannot replace them.
  const [isOn, setOn] = useState(false);
  return <SwitchView {...args} aria-label="Switch" value={isOn} onValueChange={setOn} />;
};
