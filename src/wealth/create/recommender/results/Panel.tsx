import { View, type ViewProps } from 'react-native';

import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';
import type { Look } from '@/wealth/create/recommender/look';

/** A card of the results page, light or dark with all that is in it. */
export function Panel({ componentTheme, style, ...rest }: ViewProps & { componentTheme?: Look }) {
  const isDark = componentTheme === 'dark';
  const styles = useStyles({ theme: isDark ? darkTheme : undefined });
  return (
    <ThemeScope isDark={isDark}>
      <View {...rest} style={[styles.panel, style]} />
    </ThemeScope>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  panel: {
    ...card,
    padding: spacing.s4,
  },
}));
