/*
 * Renders a two-column table of periods and percentages in a pressable container, with an optional
 * note under it. It is purely presentational: the caller supplies the rows, the heading of the
 * right column and the press handler.
 */
import { useTranslations } from '@/localisation/context';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';
import { PopupDataContainer } from '@/wealth/information/popup/shared/PopupDataContainer';
import { Table } from '@/wealth/information/popup/shared/Table';

import { type ShownRow, withPercent } from './shared/ShownRow';

interface PeriodTableProps {
  /** What the percentages are. */
  heading: string;
  /**
   * The values come without a percent sign, since `withPercent` is applied to each of them here;
   * adding one beforehand would double it.
   */
  rows: readonly ShownRow[];
  /**
   * Left out only when undefined.
   */
  note?: string;
  onPress: () => void;
}

/** A percentage for each period, and the way to more of them. */
export function PeriodTable({ heading, rows, note, onPress }: PeriodTableProps) {
  const { spacing } = useTheme();
  const { period_text } = useTranslations().select_portfolio_new;
  return (
    <PopupDataContainer onPress={onPress}>
      <Table
        headerLeftLabel={period_text}
        headerRightLabel={heading}
        data={rows.map(({ label, value }) => ({ label, value: withPercent(value) }))}
      />
      {note !== undefined && (
        <ZUITextView variant="Caption1-Reg" color="B03" style={{ marginTop: spacing.s3 }}>
          {note}
        </ZUITextView>
      )}
    </PopupDataContainer>
  );
}
