import type { ComponentProps } from 'react';

import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { AppSupportedThemes } from '@/ui/theme/useAppTheme';

import { PortfolioImage } from './PortfolioImage';

const { LIGHT, DARK, AT } = AppSupportedThemes;

export default {
  title: 'shared/PortfolioImage',
  component: PortfolioImage,
  argTypes: {
    portfolioIcon: { control: 'text', defaultValue: '' },
    theme: { control: 'radio', options: [LIGHT, DARK, AT], defaultValue: LIGHT },
  },
} satisfies StoryDescription;

export const Default: Story<ComponentProps<typeof PortfolioImage>> = (args) => (
  <PortfolioImage {...args} />
);
