/*
 * Lays out a title, an optional subtitle and a figure in one row, or on separate lines when the
 * user has large text. The hook's answer only adds styles that override the row's defaults; the
 * elements stay the same in both layouts.
 */
import { StyleSheet, View } from 'react-native';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { spacing } from '@/ui/theme/appTheme';

import { CARD_THEMES } from './cardThemes';

const testIds = addPackage({
  ROW_CONTAINER: 'ROW_CONTAINER',
  TITLE_CONTAINER: 'TITLE_CONTAINER',
  TITLE: 'ROW_TITLE',
  VALUE: 'ROW_VALUE',
  SUBTITLE: 'ROW_SUBTITLE',
});

interface PopupTextRowProps {
  isThemeDark: boolean;
  title: string;
  /**
   * Shown as it is, so a percent sign or currency must already be in it.
   */
  value: string;
  subtitle?: string;
}

/** A name and its figure. */
export function PopupTextRow({ isThemeDark, title, value, subtitle }: PopupTextRowProps) {
  // With large text the titles take the full width, which pushes the figure onto a line of its
  // own, where it is aligned to the end.
  const isTextLarge = useLargeText();
  const look = CARD_THEMES[isThemeDark ? 'dark' : 'light'];
  // The overriding styles come last in their arrays, since later entries win. The subtitle is
  // turned into a boolean because an empty string left as a child of a View would be an error in
  // React Native.
  return (
    <View testID={testIds.ROW_CONTAINER} style={[styles.row, isTextLarge && styles.lines]}>
      <View testID={testIds.TITLE_CONTAINER} style={[styles.titles, isTextLarge && styles.whole]}>
        <AppText variant="body2" color={look.label} testID={testIds.TITLE}>
          {title}
        </AppText>
        {Boolean(subtitle) && (
          <AppText variant="caption1" color={look.subtitle} testID={testIds.SUBTITLE}>
            {subtitle}
          </AppText>
        )}
      </View>
      <AppText variant="subtitle2" color={look.value} testID={testIds.VALUE} style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

/**
 * Digits of equal width keep the figures of neighbouring rows in line. The wrapping style replaces
 * the space between with alignment to the end, as a lone item on a line would otherwise sit at the
 * start.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: spacing.xxs,
    marginTop: spacing.s,
  },
  lines: { flexWrap: 'wrap', justifyContent: 'flex-end' },
  whole: { width: '100%' },
  // It gives way to a long figure.
  titles: { width: '81%', flexShrink: 1 },
  value: { flexShrink: 0, fontVariant: ['tabular-nums'] },
});
