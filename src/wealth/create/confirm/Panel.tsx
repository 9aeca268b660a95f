/*
 * Wraps a view in the theme's card look, with the caller's style last so that it wins over the
 * panel's own.
 */
import { View, type ViewProps } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** A white card on the page. */
export function Panel({ style, ...rest }: ViewProps) {
  return <View style={[useStyles().panel, style]} {...rest} />;
}

const useStyles = makeStyles(({ card, spacing }) => ({
  panel: {
    ...card,
    gap: spacing.s3,
    padding: spacing.s4,
  },
}));
