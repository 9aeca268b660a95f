/*
 * Catalogue entry for `RadioInputAdapter` with three options, the last of them disabled. The story
 * plays the caller's part: it logs the chosen value and stores it in the args, from where it
 * returns as `value`.
 */
import { action } from '@/devtools/catalogue/actions';
import { MarginDecorator } from '@/devtools/catalogue/MarginDecorator';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { useArgs } from '@/devtools/catalogue/useArgs';
import { APP_TEXT_VARIANTS } from '@/ui/text/AppText';
import { theme } from '@/ui/theme/appTheme';

import { RadioInputAdapter, type RadioInputAdapterProps } from './RadioInputAdapter';

type RadioArgs = RadioInputAdapterProps<string>;

/**
 * Shared by the default args and the story's own handler, so a choice is still logged after the
 * handler is replaced.
 */
const onValueChange = action('onValueChange');

/**
 * `disabledOptions` lists values, not labels: 'value 3' blocks the third option alone, while the
 * `disabled` control blocks all three.
 */
export default {
  title: 'adapters/RadioInputAdapter',
  component: RadioInputAdapter,
  argTypes: {
    disabled: { control: 'boolean' },
    error: { control: 'text', defaultValue: '' },
    circleColor: { control: 'color', defaultValue: theme.colors.F[4] },
    selectedCircleColor: { control: 'color', defaultValue: theme.colors.F[4] },
    selectedTextColor: { control: 'color' },
    direction: { control: 'radio', options: ['column', 'row'], defaultValue: 'row' },
    isLabelBold: { control: 'boolean', defaultValue: false },
    optionTextVariant: { control: 'select', options: APP_TEXT_VARIANTS, defaultValue: 'body1' },
  },
  args: {
    onValueChange,
    onChange: action('onChange'),
    options: [
      { label: 'label 1', value: 'value 1' },
      { label: 'label 2', value: 'value 2' },
      { label: 'label 3 (disabled)', value: 'value 3' },
    ],
    disabledOptions: ['value 3'],
    label: 'label',
  },
  decorators: [MarginDecorator],
} satisfies StoryDescription;

const RadioInputAdapterTemplate = (args: RadioArgs) => <RadioInputAdapter {...args} />;

export const Default: Story<RadioArgs> = (args) => {
  const { updateArgs } = useArgs<RadioArgs>();
  return (
    <RadioInputAdapterTemplate
      {...args}
      onValueChange={(value) => {
        onValueChange(value);
        // The adapter marks the option whose value equals `value`, so the mark wouldn't move
        // without this update.
        updateArgs({ value });
      }}
    />
  );
};
