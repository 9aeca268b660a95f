/*
 * Catalogue entry for `CheckboxAdapter`. The adapter keeps no value of its own, so the story
 * writes each new value back into its args to make the box respond.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import { MarginDecorator } from '@/devtools/catalogue/MarginDecorator';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { useArgs } from '@/devtools/catalogue/useArgs';
import { APP_TEXT_VARIANTS } from '@/ui/text/AppText';
import { theme } from '@/ui/theme/appTheme';

import { CheckboxAdapter } from './CheckboxAdapter';

type CheckboxArgs = ComponentProps<typeof CheckboxAdapter>;

/**
 * Kept in a constant because the story below replaces `onPress` with its own handler and still has
 * to log the press.
 */
const onPress = action('onPress');

export default {
  title: 'adapters/CheckboxAdapter',
  component: CheckboxAdapter,
  argTypes: {
    labelVariant: { control: 'select', options: APP_TEXT_VARIANTS, defaultValue: 'body1' },
    hideCheckbox: { control: 'boolean', defaultValue: false },
    backgroundColor: { control: 'color', defaultValue: theme.colors.F[4] },
  },
  args: { onPress, onCheckChange: action('onCheckChange'), label: 'label' },
  decorators: [MarginDecorator],
} satisfies StoryDescription;

const CheckboxAdapterTemplate = (args: CheckboxArgs) => <CheckboxAdapter {...args} />;

export const Default: Story<CheckboxArgs> = (args) => {
  const { updateArgs } = useArgs<CheckboxArgs>();
  return (
    <CheckboxAdapterTemplate
      {...args}
      onPress={(value) => {
        onPress(value);
        // Without this the box would stay as it was: the new value reaches the adapter only
        // through the args.
        updateArgs({ value });
      }}
    />
  );
};
