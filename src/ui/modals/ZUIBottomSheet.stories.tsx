import { SampleSheet } from '@/devtools/catalogue/SampleSheet';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUIBottomSheet } from './ZUIBottomSheet';

export default { title: 'BottomSheet', component: ZUIBottomSheet } satisfies StoryDescription;

export const Example: Story = () => <SampleSheet Sheet={ZUIBottomSheet} />;
