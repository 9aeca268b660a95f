/*
 * Registers `DocUpload` in the component catalogue with a single story, whose success callback is
 * a catalogue action instead of a form's handler.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { DocUpload } from './DocUpload';

export default { title: 'DocUpload', component: DocUpload } satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof DocUpload>> = (args) => <DocUpload {...args} />;
Example.args = { onSuccessCb: action('onSuccessCb') };
