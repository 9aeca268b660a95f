/*
 * Lists each kind of sort as a heading with a group of radio rows, and adds the period dropdown to
 * past returns. Each group is a radio group of its own, but all of them compare with the same
 * `checkBoxValue`, so choosing in one clears the others. Order and period are reported through
 * separate callbacks, and the parent combines them.
 */
import { View } from 'react-native';

import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { FilterOption } from '@/wealth/catalogue/store/records';

import { PAST_RETURNS, type SortChoice, type SortKind } from './choices';
import { PeriodDropdown } from './PeriodDropdown';
import { testIds } from './testIds';

/**
 * Order and period are independent here: picking a period calls `setYearSelect` only and doesn't
 * choose an order by past returns.
 */
interface SortByProps {
  data: { values: readonly SortKind[] };
  /** The chosen order. */
  checkBoxValue?: SortChoice;
  setCheckBoxValue: (order: SortChoice) => void;
  /** The name of the chosen period. */
  yearSelect: string;
  setYearSelect: (period: FilterOption) => void;
}

/** The orders of every kind of sort. One of them all can be chosen. */
export function SortBy({
  data,
  checkBoxValue,
  setCheckBoxValue,
  yearSelect,
  setYearSelect,
}: SortByProps) {
  const styles = useStyles();
  return (
    <View testID={testIds.SORT_BY} style={styles.kinds}>
      {data.values.map(({ key, displayName, values, target }) => {
        // Targets of another kind are ignored, and past returns without targets gets no dropdown.
        // The same value also switches on the two styles that make room for it. Rows below compare
        // both key and value, since two kinds may use the same value for an order.
        const periods = key === PAST_RETURNS ? target : undefined;
        return (
          <View key={key} style={periods && styles.raised}>
            <View style={[styles.heading, periods && styles.besideDropdown]}>
              <ZUITextView role="heading" variant="Sub2-Semi" color="B03">
                {displayName}
              </ZUITextView>
            </View>
            <RadioGroup aria-label={displayName}>
              {values.map(({ value, displayName: label }) => (
                <RadioRow
                  key={value}
                  look="line"
                  title={label}
                  style={styles.order}
                  isSelected={checkBoxValue?.key === key && checkBoxValue.value === value}
                  onPress={() => setCheckBoxValue({ key, value })}
                />
              ))}
            </RadioGroup>
            {periods && (
              <PeriodDropdown periods={periods} shown={yearSelect} onChoose={setYearSelect} />
            )}
          </View>
        );
      })}
    </View>
  );
}

/**
 * `raised` lifts the section with the dropdown above its siblings. Without it, the sections that
 * come later would be drawn over the open menu. `besideDropdown` keeps a long heading from running
 * under the button.
 */
const useStyles = makeStyles(({ spacing }) => ({
  kinds: { gap: spacing.s5, paddingVertical: spacing.s2 },
  raised: { zIndex: 1 },
  heading: { minHeight: spacing.s10, justifyContent: 'center', paddingHorizontal: spacing.s4 },
  order: { paddingHorizontal: spacing.s4 },
  besideDropdown: { paddingRight: 92 },
}));
