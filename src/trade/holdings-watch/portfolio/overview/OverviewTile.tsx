/*
 * Draws one overview figure as a tile, with its label and a help icon above the value. The value
 * is either plain text or whatever the caller renders.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { OVERVIEW_TILE_TEST_ID as ids } from '@/trade/holdings-watch/portfolio/testIds';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { Tile } from '@/ui/surfaces/Tile';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface OverviewTileProps {
  label: string;
  value?: string;
  helpIcon: IconSource;
  /**
   * When left out, the tile passes on no press, though the help icon is still drawn.
   */
  onPress?: () => void;
  /**
   * Takes precedence over the plain text, and receives value in case it wants to build on it.
   */
  renderValue?: (value?: string) => ReactNode;
  testID?: string;
}

export function OverviewTile(props: OverviewTileProps) {
  const { label, value, helpIcon, renderValue } = props;
  const styles = useStyles();
  // With large text a tile takes the full width; that style comes last so that its basis overrides
  // the 40%.
  const isTextLarge = useLargeText();
  return (
    <Tile
      testID={props.testID}
      style={[styles.tile, isTextLarge && styles.whole]}
      onPress={props.onPress}
    >
      <View style={styles.row}>
        <TextView
          variant="Label-Bolder-Sm"
          color="neutralOnSurface"
          upperCase
          testID={ids.LABEL}
          style={styles.label}
        >
          {label}
        </TextView>
        <ZUIIcon source={helpIcon} size={12} color="neutralNeutral" testID={ids.HELP_ICON} />
      </View>
      {renderValue ? (
        renderValue(value)
      ) : (
        <TextView
          variant="Sub3-Semi"
          numberOfLines={1}
          adjustsFontSizeToFit
          testID={ids.VALUE}
          style={styles.value}
        >
          {value}
        </TextView>
      )}
    </Tile>
  );
}

/**
 * Two tiles at 40% leave room to grow, while a third would need 120% and so wraps to the next row.
 */
const useStyles = makeStyles(({ fonts, spacing }) => ({
  /** Two in a row */
  tile: { flexGrow: 1, flexBasis: '40%', gap: spacing.s2 },
  whole: { flexBasis: '100%' },
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  value: fonts.figures,
}));
