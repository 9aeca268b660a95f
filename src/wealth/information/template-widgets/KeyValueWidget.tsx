/*
 * Draws a list of facts in one tile and explains them in a sheet. Pressing the help icon of a fact
 * puts its tooltip into the state, which opens the single TooltipSheet; dismissing clears the
 * state again. Fact is exported because TileWidget and TimelineWidget draw their entries with it
 * too.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { OVERVIEW_TILE_TEST_ID as ids } from '@/shared/help/testIds';
import { Tile } from '@/ui/surfaces/Tile';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { HelpButton } from './HelpButton';
import { TooltipSheet } from './TooltipSheet';
import type { KeyValueEntry, TemplateWidgetProps, WidgetTooltip } from './widget.types';

/** Facts, each with its name above it. */
export function KeyValueWidget({ data, style, testID }: TemplateWidgetProps) {
  const { spacing } = useTheme();
  // Holds the open tooltip itself rather than a flag, so one sheet serves the whole list;
  // undefined means closed.
  const [tooltip, setTooltip] = useState<WidgetTooltip>();
  if (!data?.values) return null;
  return (
    <Tile spacingType="default" testID={testID} style={[{ gap: spacing.s3 }, style]}>
      {data.values.map((entry, index) => (
        <Fact key={index} entry={entry} onHelp={() => setTooltip(entry.tooltip)} />
      ))}
      <TooltipSheet tooltip={tooltip} onDismiss={() => setTooltip(undefined)} />
    </Tile>
  );
}

/**
 * Without onHelp a fact shows no help icon, even if its entry has a tooltip.
 */
interface FactProps {
  entry: KeyValueEntry;
  onHelp?: () => void;
}

/**
 * The icon needs both an onHelp and a tooltip with content, so it can't open an empty sheet. The
 * value is drawn if it is a string: an empty one still gets its line, a missing one doesn't.
 */
export function Fact({ entry, onHelp }: FactProps) {
  const styles = useStyles();
  const { label, labelStyle, value, valueStyle, tooltip } = entry;
  return (
    <View>
      <View style={styles.label}>
        <ZUITextView
          variant="LabelCaps-Regular-Md"
          color="materialOnSurfaceVariant"
          upperCase
          numberOfLines={1}
          testID={ids.LABEL}
          style={labelStyle}
        >
          {label}
        </ZUITextView>
        {Boolean(tooltip?.content) && onHelp && (
          <HelpButton label={label} testID={ids.HELP_ICON} onPress={onHelp} />
        )}
      </View>
      {typeof value === 'string' && (
        <ZUITextView variant="Body-Bolder-Md" testID={ids.VALUE} style={valueStyle}>
          {value}
        </ZUITextView>
      )}
    </View>
  );
}

/**
 * Keeps the help icon on the same line as the label.
 */
const useStyles = makeStyles(({ spacing }) => ({
  label: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
