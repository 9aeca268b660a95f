/*
 * Shows the bar in the catalogue with a title alone, without subtitle or back button.
 */
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { NavigationBar } from './NavigationBar';

export default { title: 'NavigationBar', component: NavigationBar } satisfies StoryDescription;

export const Example: Story = () => <NavigationBar title="Welcome" />;
