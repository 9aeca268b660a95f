/*
 * Shows the chosen period on a small button that opens and closes a menu of periods. Only the open
 * state is kept here; the chosen period comes in by name and goes out as a whole option. The box
 * is positioned absolutely in the top right corner of its parent, so an open menu takes no room in
 * the layout and covers what is below. The parent has to leave space beside its heading and raise
 * itself above the sections that follow.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, shadowStyle } from '@/ui/theme/useTheme';
import type { FilterOption } from '@/wealth/catalogue/store/records';

import { testIds } from './testIds';

interface PeriodDropdownProps {
  periods: readonly FilterOption[];
  /** The name of the chosen one. */
  shown: string;
  onChoose: (period: FilterOption) => void;
}

/**
 * SortBy keeps 92 free to the right of its heading: these 72, and 20 towards the offset from the
 * edge. A wider button needs more padding there.
 */
const WIDTH = 72;
/**
 * The height of the button alone. The rows of the menu are at least 44 high.
 */
const HEIGHT = 32;

/** Chooses over how many years past returns are compared. Its menu lies over what stands below it. */
export function PeriodDropdown({ periods, shown, onChoose }: PeriodDropdownProps) {
  const styles = useStyles();
  const texts = useTranslations().select_etf_popup_screen;
  // The menu closes on a choice or on another press of the button. A press elsewhere doesn't reach
  // this state.
  const [isOpen, setOpen] = useState(false);
  // Choosing the period that is already shown is reported as well, and closes the menu like any
  // other.
  const choose = (period: FilterOption) => {
    onChoose(period);
    setOpen(false);
  };
  return (
    <View style={styles.dropdown}>
      <AnimatedRipple
        role="button"
        aria-label={interpolate(texts.period_cta, { period: shown })}
        aria-expanded={isOpen}
        throttleTime={0}
        testID={testIds.OPEN_SORT_BY_POPUP}
        style={styles.button}
        onPress={() => setOpen(!isOpen)}
      >
        <ZUITextView variant="Caption1-Reg">{shown}</ZUITextView>
        <ZUIIcon source={isOpen ? CaretUp : CaretDown} size={12} color="B01" />
      </AnimatedRipple>
      {isOpen && (
        <View role="menu" testID={testIds.SORT_BY_POPUP} style={styles.menu}>
          {periods.map((period) => (
            <AnimatedRipple
              key={period.value}
              role="menuitem"
              aria-label={undefined}
              scaleOnPress={false}
              testID={testIds.CLOSE_SORT_BY_POPUP}
              style={[styles.period, period.displayName === shown && styles.chosen]}
              onPress={() => choose(period)}
            >
              <ZUITextView variant="Caption1-Reg">{period.displayName}</ZUITextView>
            </AnimatedRipple>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * `menu` follows the button in the normal flow of the absolute box, so the gap sets it just below.
 * Its hidden overflow clips the background of the first and last rows to the rounded corners.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  dropdown: {
    position: 'absolute',
    top: spacing.s1,
    right: spacing.s4,
    width: WIDTH,
    gap: spacing.s1,
  },
  button: {
    height: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.s2,
    borderRadius: radius.s,
    backgroundColor: colors.B05,
  },
  menu: {
    overflow: 'hidden',
    borderRadius: radius.s,
    backgroundColor: colors.G01,
    ...shadowStyle(3),
  },
  period: { minHeight: 44, justifyContent: 'center', paddingHorizontal: spacing.s2 },
  chosen: { backgroundColor: colors.B06 },
}));
