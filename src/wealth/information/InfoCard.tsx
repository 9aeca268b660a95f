import { View, type ViewProps } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** The card on which the figures of a detail page stand. */
export function InfoCard({ style, ...rest }: ViewProps) {
  const styles = useStyles();
  return <View {...rest} style={[styles.card, style]} />;
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
    overflow: 'hidden',
  },
}));
