import { View } from 'react-native';

import { spacing, theme } from '@/ui/theme/appTheme';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { createMemory, useMemory } from './memory';
import type { Decorator } from './story.types';

const LIGHT = { name: 'Light', color: theme.colors.N[1], theme: lightTheme };

/** Settings of all stories. What stands on a dark background takes the colours that are made for it. */
export const parameters = {
  backgrounds: [{ name: 'Dark', color: theme.colors.B[10], theme: darkTheme }, LIGHT],
};

export const chosenBackground = createMemory(LIGHT);

const InsetDecorator: Decorator = ({ children }) => (
  <View style={{ flexGrow: 1, padding: spacing.s }}>{children}</View>
);

const BackgroundsDecorator: Decorator = ({ children }) => {
  const background = useMemory(chosenBackground);
  return (
    <ThemeProvider theme={background.theme}>
      <View testID="preview" style={{ flexGrow: 1, backgroundColor: background.color }}>
        {children}
      </View>
    </ThemeProvider>
  );
};

/** Stand around every story, the first next to it. */
export const decorators = [InsetDecorator, BackgroundsDecorator];
