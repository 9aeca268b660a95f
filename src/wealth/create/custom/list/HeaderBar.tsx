/*
 * Draws a bar that is light while the list is near its top and dark once it has scrolled far
 * enough. The offset comes in as a shared value, and one boolean derived from it picks the
 * background, the status bar's text and the icon colours, and is passed on to the search field.
 * The typed text, the filters and the offset belong to the parent, which hears of presses through
 * callbacks.
 */
import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { useTopInset } from '@/ui/bars/useTopInset';
import { useSharedState } from '@/ui/hooks/useSharedState';
import { FilterButton } from '@/ui/press/FilterButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { darkTheme, makeStyles, useTheme } from '@/ui/theme/useTheme';

interface HeaderBarProps {
  /** How far the list has scrolled. */
  offsetY: SharedValue<number>;
  /** From this offset on the bar is dark. */
  adjustedTransitionOffset: number;
  filterAppliedCount: number;
  onFilterButtonPress: () => void;
  /** Draws the search field. It is called, not mounted: the field keeps its focus when the function changes. */
  InputComponent: (state: { scrolled: boolean }) => ReactNode;
  goBack: () => void;
}

/** Back, search and filter above the ETF list. */
export function HeaderBar({
  offsetY,
  adjustedTransitionOffset,
  filterAppliedCount,
  onFilterButtonPress,
  InputComponent: drawInput,
  goBack,
}: HeaderBarProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const paddingTop = useTopInset();
  const backLabel = useBackLabel();
  // The status bar belongs to the whole app. A screen that stays mounted beneath another would go
  // on setting its style, so this one does it only while it has the focus.
  const isFocused = useIsFocused();
  // The offset is reduced to a boolean before it reaches React, so the value stays the same from
  // frame to frame until the threshold is crossed. With a threshold of 48, an offset of 47 is
  // light and 48 is dark.
  const scrolled = useSharedState(useDerivedValue(() => offsetY.get() >= adjustedTransitionOffset));
  return (
    <View style={{ paddingTop, backgroundColor: scrolled ? colors.B01 : colors.G01 }}>
      {isFocused && (
        <StatusBar translucent barStyle={scrolled ? 'light-content' : 'dark-content'} />
      )}
      <View style={styles.row}>
        <ZUIIconButton
          icon={CaretLeft}
          size={16}
          hitSlop={10}
          iconColor={scrolled ? darkTheme.colors.G02 : 'B01'}
          aria-label={backLabel}
          style={styles.back}
          onPress={() => goBack()}
        />
        <View style={styles.field}>{drawInput({ scrolled })}</View>
        <FilterButton
          filterCount={filterAppliedCount}
          iconColor={scrolled ? 'B08' : 'B01'}
          onPress={onFilterButtonPress}
        />
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    minHeight: spacing.s12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingHorizontal: spacing.s4,
  },
  back: { width: 24, height: 24, alignItems: 'flex-start', justifyContent: 'center' },
  field: { flex: 1 },
}));
