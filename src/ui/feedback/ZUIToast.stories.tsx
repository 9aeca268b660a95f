import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { ZUIButton } from '@/ui/press/ZUIButton';

import type { ToastOptions } from './toastQueue';
import { Toast } from './ZUIToast';

type ToastArgs = Pick<ToastOptions, 'type' | 'showInfoIcon' | 'ctaText'> & { text: string };

const variants = [
  { label: 'Variant 1', variant: 'variant1' },
  { label: 'Variant 2', variant: 'variant2' },
  { label: 'Variant 3', variant: 'variant3' },
] as const;

const ToastExample = ({ text, ctaText, ...options }: ToastArgs) =>
  variants.map(({ label, variant }) => (
    <View key={variant} style={{ marginVertical: 8 }}>
      <ZUIButton
        onPress={() =>
          Toast.show(text, { ...options, variant, ...(variant === 'variant3' && { ctaText }) })
        }
      >
        {label}
      </ZUIButton>
    </View>
  ));

export default {
  title: 'Toast',
  component: ToastExample,
  argTypes: {
    type: {
      control: 'radio',
      options: ['success', 'error', 'default', 'warning'],
      defaultValue: 'default',
    },
  },
} satisfies StoryDescription;

export const Example: Story<ToastArgs> = (args) => <ToastExample {...args} />;
Example.args = { showInfoIcon: false, text: 'Toast Sample', ctaText: 'View Item', type: 'default' };
