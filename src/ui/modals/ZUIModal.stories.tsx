import { SampleSheet } from '@/devtools/catalogue/SampleSheet';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUIModal } from './ZUIModal';

export default { title: 'Modal', component: ZUIModal } satisfies StoryDescription;

export const Example: Story = () => <SampleSheet Sheet={ZUIModal} />;
