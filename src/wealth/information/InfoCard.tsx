import { View, type ViewProps } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

/** The card on which the figures of a detail page stand. */
export function InfoCard({ style, ...rest }: ViewProps) {
  const styles = useStyles();
  return <View {...rest} style={[styles.card, style]} />;
}

const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s4,
    padding: spacing.s4,
    overflow: 'hidden',
  },
}));
