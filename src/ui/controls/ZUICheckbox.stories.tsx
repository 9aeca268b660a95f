/*
 * Shows the check box in the component catalogue, with local state in the role of the caller that
 * has to keep `checked`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { spacing } from '@/ui/theme/appTheme';

import { ZUICheckbox } from './ZUICheckbox';

export default {
  title: 'Checkbox',
  component: ZUICheckbox,
  argTypes: {
    type: { control: 'radio', options: ['round', 'square'], defaultValue: 'square' },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

interface ExampleArgs {
  scale: number;
  type?: 'round' | 'square';
  disabled?: boolean;
}

/**
 * `scale` is for the wrapper and is taken out, so that it does not reach the check box. `checked`
 * and `onPress` come after the other args and win over them.
 */
export const Example: Story<ExampleArgs> = ({ scale, ...args }) => {
  const [checked, setChecked] = useState(false);
  return (
    <View style={{ alignSelf: 'flex-start', margin: spacing.s, transform: [{ scale }] }}>
      <ZUICheckbox
        {...args}
        aria-label="Checkbox"
        checked={checked}
        onPress={() => setChecked(!checked)}
      />
    </View>
  );
};
Example.args = { scale: 2 };
