/*
 * Shows the square icon button in three variants, one under another, with the same icon in each.
 */
import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { Plus } from '@/forms-charts/icons/Plus';

import { ZelIconButton, type ZelIconButtonProps } from './ZelIconButton';

export default {
  title: 'IconButton',
  component: ZelIconButton,
  argTypes: {
    size: { control: 'radio', options: ['small', 'medium', 'large'], defaultValue: 'large' },
    type: {
      control: 'radio',
      options: [
        'material',
        'primary',
        'secondary',
        'neutral',
        'positive',
        'critical',
        'warning',
        'inverse',
      ],
    },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

/**
 * Each entry serves as key, variant and accessible name at once, so no two may be equal.
 */
const variants = ['primary', 'secondary', 'tertiary'] as const;

/**
 * What stands after the spread wins over the args: icon, variant, name and press handler are
 * fixed, while size and disabled state follow the controls.
 */
export const Example: Story<ZelIconButtonProps> = (args) => (
  <View style={{ alignItems: 'center', justifyContent: 'center', marginTop: 100, gap: 32 }}>
    {variants.map((variant) => (
      <ZelIconButton
        key={variant}
        {...args}
        icon={Plus}
        variant={variant}
        aria-label={variant}
        onPress={() => {}}
      />
    ))}
  </View>
);
