/*
 * Draws one label and amount, with an optional date below, as a tile that a screen reader takes as
 * a single element. It formats nothing: the callers pass finished text.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { SectionRow } from '@/wealth/dashboard/shared/SectionCard';

interface MoneyTileProps {
  label: string;
  amount: string;
  /**
   * Left out, the tile has no second line.
   */
  date?: string;
  testID?: string;
  labelTestID?: string;
}

/** One payment in a list of them. */
export function MoneyTile({ label, amount, date, testID, labelTestID }: MoneyTileProps) {
  const styles = useStyles();
  return (
    <View accessible style={styles.tile} testID={testID}>
      <SectionRow label={label} value={amount} labelTestID={labelTestID} />
      {date !== undefined && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {date}
        </ZUITextView>
      )}
    </View>
  );
}

/**
 * Gap and padding come after the shared card style, so they win over any that it sets.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  tile: {
    ...card,
    gap: spacing.s1,
    padding: spacing.s4,
  },
}));
