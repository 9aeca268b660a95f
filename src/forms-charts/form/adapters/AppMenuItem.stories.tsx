/*
 * Catalogue entry for `AppMenuItem`, wrapped in a theme that can be edited along with the item's
 * own props.
 */
import type { ComponentProps } from 'react';

import { action } from '@/devtools/catalogue/actions';
import type { Story, StoryDescription } from '@/devtools/catalogue/story.types';
import { ThemeProvider } from '@/ui/theme/useTheme';

import { AppMenuItem } from './AppMenuItem';

export default {
  title: 'widgets/AppMenuItem',
  component: AppMenuItem,
  argTypes: {
    title: { control: 'text', defaultValue: 'Menu item text !' },
    disabled: { control: 'boolean', defaultValue: false },
    theme: { control: 'object', defaultValue: { dark: false, colors: { text: 'green' } } },
  },
  args: { onPress: action('onPress') },
} satisfies StoryDescription;

interface DefaultArgs extends ComponentProps<typeof AppMenuItem> {
  /** What the item takes from the theme around it. */
  theme: { dark: boolean; colors: { text: string } };
}

/**
 * `theme` is split off so that it doesn't reach the item as a prop. Its `text` becomes `B01`, the
 * title colour of an enabled item: 'green' gives a green title until `disabled` is set.
 */
export const Default: Story<DefaultArgs> = ({ theme: { dark, colors }, ...args }) => (
  <ThemeProvider theme={{ isDark: dark, colors: { B01: colors.text } }}>
    <AppMenuItem {...args} />
  </ThemeProvider>
);
