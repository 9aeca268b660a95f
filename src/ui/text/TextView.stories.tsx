import { View } from 'react-native';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { typescale } from '@/ui/theme/tokens';

import { TextView } from './TextView';
import type { KitTextProps } from './useTextProps';

export default {
  title: 'TextView',
  component: TextView,
  argTypes: {
    variant: { control: 'radio', options: Object.keys(typescale), defaultValue: 'H1' },
  },
} satisfies StoryDescription;

const PARAGRAPH =
  'Lorem Ipsum is simply dummy text of the printing and typesetting industry. ' +
  "Lorem Ipsum has been the industry's standard dummy text ever since the 1500s, " +
  'when an unknown printer took a galley of type and scrambled it to make a type specimen book.';

const TextExample = (args: KitTextProps) => (
  <View style={{ gap: 8 }}>
    <TextView {...args}>Lorem Ipsum</TextView>
    <TextView {...args}>{PARAGRAPH}</TextView>
  </View>
);

export const Example: Story<KitTextProps> = (args) => <TextExample {...args} />;
