/*
 * Shows AppButton in the catalogue as two stories, solid and outlined. Both draw the same
 * template, which sets the three sizes below one another, so a change of a control shows on all of
 * them at once.
 */
import { View } from 'react-native';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { spacing } from '@/ui/theme/appTheme';

import { AppButton, type AppButtonProps } from './AppButton';

export default {
  title: 'shared/Button',
  component: AppButton,
  argTypes: {
    type: { control: 'radio', options: ['primary', 'at-primary', 'at-transparent'] },
    theme: { control: 'radio', options: ['dark', 'light'], defaultValue: 'light' },
    fillType: { control: 'radio', options: ['solid', 'outlined'] },
    disabled: { control: 'boolean' },
  },
} satisfies StoryDescription;

const logPress = action('onPress');

/**
 * Size, label and onPress come after the spread, so args can't change the first two. An onPress in
 * the args replaces the logged one in all three buttons.
 */
const ButtonWithSizeTemplate = ({ onPress = logPress, ...args }: AppButtonProps) => (
  <View style={{ alignItems: 'flex-start', gap: spacing.s }}>
    <AppButton {...args} size="smallest" onPress={onPress}>
      Smallest
    </AppButton>
    <AppButton {...args} size="small" onPress={onPress}>
      Small
    </AppButton>
    <AppButton {...args} size="medium" onPress={onPress}>
      Medium
    </AppButton>
  </View>
);

export const Solid: Story<AppButtonProps> = (args) => <ButtonWithSizeTemplate {...args} />;
Solid.args = { fillType: 'solid' };

export const Outlined: Story<AppButtonProps> = (args) => <ButtonWithSizeTemplate {...args} />;
Outlined.args = { fillType: 'outlined' };
