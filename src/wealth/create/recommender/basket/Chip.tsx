/*
 * Draws a short label on a small rounded background, with a second pair of colours for what is
 * new.
 */
import { View } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';
import { RecText } from '@/wealth/create/recommender/RecText';

export function Chip({ label, isNew = false }: { label: string; isNew?: boolean }) {
  const styles = useStyles();
  return (
    <View style={[styles.chip, isNew && styles.fresh]}>
      <RecText variant="button3" tone={isNew ? 'primaryOnContainer' : 'secondaryOnContainer'}>
        {label}
      </RecText>
    </View>
  );
}

/**
 * The fresh style follows chip in the array, so it replaces the background and keeps padding and
 * radius.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  chip: {
    paddingHorizontal: spacing.s2,
    paddingVertical: 2,
    borderRadius: radius.s,
    backgroundColor: colors.secondaryContainer,
  },
  fresh: { backgroundColor: colors.primaryContainer },
}));
