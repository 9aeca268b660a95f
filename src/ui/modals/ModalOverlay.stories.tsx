import { SampleSheet } from '@/devtools/catalogue/SampleSheet';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ModalOverlay } from './ModalOverlay';

export default { title: 'ModalOverlay', component: ModalOverlay } satisfies StoryDescription;

export const Example: Story = () => <SampleSheet Sheet={ModalOverlay} />;
