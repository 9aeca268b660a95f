/*
 * Draws entries below each other, with dots on the left joined by a line. An optional header
 * stands above them. The header and the entries share one tooltip state, so whichever help icon is
 * pressed, its text appears in the same sheet.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { OVERVIEW_TILE_TEST_ID as ids } from '@/shared/help/testIds';
import { Tile } from '@/ui/surfaces/Tile';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { HelpButton } from './HelpButton';
import { Fact } from './KeyValueWidget';
import { TooltipSheet } from './TooltipSheet';
import type { TemplateWidgetProps, WidgetTooltip } from './widget.types';

/** What happens one after the other. */
export function TimelineWidget({ data, header, style }: TemplateWidgetProps) {
  const styles = useStyles();
  // Setting another tooltip replaces the one before; undefined closes the sheet.
  const [tooltip, setTooltip] = useState<WidgetTooltip>();
  // An empty list passes this check and leaves the tile with its header, if there is one.
  if (!data?.values) return null;
  // Marks where the line ends: with three entries it is 2, so the entries 0 and 1 get a line and a
  // gap below, and the last gets neither.
  const last = data.values.length - 1;
  return (
    <Tile style={style}>
      {header && (
        <View style={styles.header}>
          <ZUITextView role="heading" variant="Body-Bolder-Md" style={header.style}>
            {header.title}
          </ZUITextView>
          {Boolean(header.tooltip?.content) && (
            <HelpButton
              label={header.title}
              testID={ids.HELP_ICON}
              onPress={() => setTooltip(header.tooltip)}
            />
          )}
        </View>
      )}
      {data.values.map((entry, index) => (
        <View key={index} style={styles.entry}>
          <View style={styles.rail}>
            <View style={styles.dot} />
            {index < last && <View style={styles.line} />}
          </View>
          <View style={[styles.texts, index < last && styles.gap]}>
            <Fact entry={entry} onHelp={() => setTooltip(entry.tooltip)} />
          </View>
        </View>
      ))}
      <TooltipSheet tooltip={tooltip} onDismiss={() => setTooltip(undefined)} />
    </Tile>
  );
}

/**
 * The space between entries is padding inside the text column, not a gap between rows. The rail
 * stretches to the height of the row, so its line runs through that space; a margin outside would
 * interrupt it. The rail is as wide as the dot, 8, and its top padding of 6 moves the dot down
 * towards the label.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    marginBottom: spacing.s2,
  },
  entry: { flexDirection: 'row', gap: spacing.s3 },
  rail: { alignItems: 'center', width: 8, paddingTop: 6 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.primaryPrimary },
  line: { flex: 1, width: 2, backgroundColor: colors.neutralOutlineVariant },
  texts: { flex: 1 },
  gap: { paddingBottom: spacing.s3 },
}));
