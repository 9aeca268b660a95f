import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';

import { ZUIFileUploadButton } from './ZUIFileUploadButton';

export default {
  title: 'FileUploadButton',
  component: ZUIFileUploadButton,
  argTypes: {
    status: {
      control: 'radio',
      options: ['browse', 'uploaded', 'uploading'],
      defaultValue: 'browse',
    },
  },
} satisfies StoryDescription;

export const Example: Story<ComponentProps<typeof ZUIFileUploadButton>> = (args) => (
  <ZUIFileUploadButton {...args} />
);
Example.args = {
  status: 'uploading',
  browseText: 'Browse to upload',
  fileNameText: 'NRIC-Front.pdf',
  flieSizeText: '1.3 MB',
  uploadingText: 'Uploading',
  progress: 0.3,
};
