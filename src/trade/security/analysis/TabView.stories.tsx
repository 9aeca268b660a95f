import type { ComponentProps } from 'react';

import { RecurringBuyTypeEnum } from '@/constants/money';
import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { TabView } from './TabView';

export default {
  title: 'trade/TabView',
  component: TabView,
  argTypes: { selected: { control: 'radio', options: Object.values(RecurringBuyTypeEnum) } },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof TabView>> = (args) => <TabView {...args} />;
Default.args = { selected: RecurringBuyTypeEnum.WEEKLY, onPress: action('onPress') };
