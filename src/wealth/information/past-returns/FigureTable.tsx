/*
 * Lays out texts in columns on a card, for normal and for large text. One function picks the cell
 * style for header and data cells alike, which is what keeps them aligned. Column widths count
 * only at normal text size; with large text the rows wrap instead.
 */
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { InfoCard } from '@/wealth/information/InfoCard';

export interface FigureColumn {
  /**
   * Also the key of the column's cells, so titles must differ within a table.
   */
  title: string;
  /** Without one it takes what the others leave. */
  width?: ViewStyle['width'];
  /** Stands at the right edge, in bold. */
  isFigure?: boolean;
  /** Beside the title. */
  accessory?: ReactNode;
}

interface FigureTableProps {
  columns: readonly FigureColumn[];
  /** A text for each column; the first names the row. */
  rows: readonly (readonly string[])[];
  /**
   * The titles are used as keys even when the header is hidden.
   */
  showHeader?: boolean;
}

/** Rows of texts on a card, under a heading row. Where text is large, a row's name has a line of its own. */
export function FigureTable({ columns, rows, showHeader = true }: FigureTableProps) {
  const styles = useStyles();
  const isTextLarge = useLargeText();
  // At normal size, a column with a width keeps it and one without fills the rest: beside two
  // columns of 30% it gets 40%. A sized text column is padded on the left to keep off its
  // neighbour, and a figure is pushed to the right. With large text, a column without a width
  // takes a full line and the others share the next one.
  const cellOf = ({ width, isFigure }: FigureColumn) =>
    isTextLarge
      ? [styles.cell, !width && styles.whole]
      : [
          styles.cell,
          width ? [{ width }, !isFigure && styles.left] : styles.rest,
          isFigure && styles.right,
        ];
  const row = [styles.row, isTextLarge && styles.lines];
  // The first text of a row is its key, so two rows must not start with the same text. The
  // dividing line goes above each row but the first.
  return (
    <InfoCard role="table" style={styles.table}>
      {showHeader && (
        <View role="row" style={[row, styles.header]}>
          {columns.map((column) => (
            <View key={column.title} role="columnheader" style={cellOf(column)}>
              <ZUITextView upperCase variant="Label4-Wide" color="B03" style={styles.text}>
                {column.title}
              </ZUITextView>
              {column.accessory}
            </View>
          ))}
        </View>
      )}
      {rows.map((texts, index) => (
        <View key={texts[0]} role="row" style={[row, styles.data, index > 0 && styles.line]}>
          {columns.map((column, place) => (
            <View key={column.title} role="cell" style={cellOf(column)}>
              <ZUITextView
                variant={column.isFigure ? 'Sub3-Semi' : 'Body2-Reg'}
                style={styles.text}
              >
                {texts[place]}
              </ZUITextView>
            </View>
          ))}
        </View>
      ))}
    </InfoCard>
  );
}

/**
 * The header is inset by padding and the data rows by a margin of the same size. Their cells line
 * up, while the header's background reaches the card's edges and the dividing lines do not.
 */
const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  table: { gap: 0, padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: spacing.s3 },
  lines: { flexWrap: 'wrap', justifyContent: 'space-between', columnGap: spacing.s4 },
  header: { paddingHorizontal: spacing.s4, backgroundColor: colors.B06 },
  data: { marginHorizontal: spacing.s4 },
  line: { borderTopWidth: 0.5, borderTopColor: colors.B05 },
  cell: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  rest: { flex: 1 },
  whole: { width: '100%' },
  left: { paddingLeft: spacing.s2 },
  right: { justifyContent: 'flex-end' },
  text: { ...fonts.figures, flexShrink: 1 },
}));
