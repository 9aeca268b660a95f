import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUISingleSelectDropdown } from './ZUISingleSelectDropdown';

export default { title: 'Dropdown', component: ZUISingleSelectDropdown } satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZUISingleSelectDropdown<string>>> = (args) => {
  const [value, setValue] = useState<string>();
  return (
    <View style={{ flexDirection: 'row', alignItems: 'flex-start' }}>
      <View style={{ flex: 1 }}>
        <ZUISingleSelectDropdown {...args} value={value} onSelect={setValue} />
      </View>
    </View>
  );
};
Example.args = {
  label: 'Source of wealth',
  menuItems: [
    { label: 'first', value: 'first' },
    { label: 'second', value: 'second' },
  ],
};
