import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { AppText } from '@/ui/text/AppText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { theme } from '@/ui/theme/appTheme';

import { Timeline } from './Timeline';

export default { title: 'shared/Timeline', component: Timeline } satisfies StoryDescription;

type TimelineArgs = ComponentProps<typeof Timeline>;

const first = { title: 'Timeline 1', description: 'Description' };
const second = { title: 'Timeline 2', description: 'Description' };
const last = { title: 'Timeline 3', description: 'Description', showProgressLine: false };

export const Default: Story<TimelineArgs> = (args) => <Timeline {...args} />;
Default.args = {
  data: [
    first,
    second,
    {
      ...last,
      renderDetail: () => (
        <ZUITextView color="GR02" variant="Caption1-Reg">
          Details
        </ZUITextView>
      ),
    },
  ],
};

export const WithChip: Story<TimelineArgs> = (args) => <Timeline {...args} />;
WithChip.args = {
  data: [
    {
      ...first,
      circleColor: theme.colors.G[4],
      chipText: 'Done',
      chipColor: theme.colors.B[1],
    },
    second,
    {
      ...last,
      renderDetail: () => (
        <AppText color="G.2" variant="caption1">
          Details
        </AppText>
      ),
    },
  ],
};
