import { useState } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUIToggleSwitch } from './ZUIToggleSwitch';

export default { title: 'ToggleSwitch', component: ZUIToggleSwitch } satisfies StoryDescription;

export const Example: Story = () => {
  const [isOn, setOn] = useState(false);
  return <ZUIToggleSwitch aria-label="Switch" isOn={isOn} onToggle={() => setOn(!isOn)} />;
};
