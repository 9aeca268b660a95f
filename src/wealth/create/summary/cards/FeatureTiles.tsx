/*
 * Lays out icons with centred captions in a wrapping grid. Tiles are half the width each, or the
 * full width when the user has large text, so the columns follow from wrapping and not from any
 * grouping of the data.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';
import { SummaryText } from '@/wealth/create/summary/SummaryText';

export interface Tile {
  icon: IconSource;
  /**
   * Also the React key, so two tiles in one grid can't share a text. It is shown in capitals,
   * while the description after it keeps its case.
   */
  text: string;
  /** Continues the text. */
  description?: ReactNode;
}

/** Features two in a row; an odd one stands in the middle. */
export function FeatureTiles({ tiles }: { tiles: readonly Tile[] }) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  return (
    <View style={styles.grid}>
      {tiles.map(({ icon, text, description }) => (
        <View key={text} style={[styles.tile, isTextLarge && styles.whole]}>
          <View style={styles.icon}>
            <ZUIIcon source={icon} size={36} color="G04" />
          </View>
          <SummaryText variant="caption1" centered>
            {text.toUpperCase()}
            {description}
          </SummaryText>
        </View>
      ))}
    </View>
  );
}

/**
 * Three tiles of 50% fill one line and leave one over, which `justifyContent` centres. `whole`
 * comes later in the style array than `tile`, so its width wins.
 */
const useStyles = makeStyles(({ spacing }) => ({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  tile: { width: '50%', alignItems: 'center', gap: spacing.s1, padding: spacing.s2 },
  whole: { width: '100%' },
  icon: { width: 50, height: 50, alignItems: 'center', justifyContent: 'center' },
}));
