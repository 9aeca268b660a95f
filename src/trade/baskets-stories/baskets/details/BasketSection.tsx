/*
 * Draws a bordered card with an upper-case heading above whatever children it is given. It is
 * plain layout without state, and BasketPastReturn builds on it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface BasketSectionProps {
  title: string;
  testID?: string;
  children: ReactNode;
}

/** A titled card of a basket's page. */
export function BasketSection({ title, testID, children }: BasketSectionProps) {
  const styles = useStyles();
  return (
    <View testID={testID} style={styles.card}>
      <ZUITextView role="heading" variant="Label2-Wide" upperCase>
        {title}
      </ZUITextView>
      {children}
    </View>
  );
}

/**
 * Each card brings its own margin at the top and none at the bottom, so stacked cards stand one
 * spacing.s4 apart without help from the page.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    gap: spacing.s4,
    marginTop: spacing.s4,
    marginHorizontal: spacing.s4,
    padding: spacing.s4,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
}));
