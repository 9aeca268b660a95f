/*
 * Lays out a label and a value on one line, which wraps when they do not fit. The value is either
 * plain text or whatever the caller's render function returns.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/**
 * Only null or undefined from renderRightSection brings back rightText. Another empty result, such
 * as false, counts as given and leaves the right side blank. The right text's colour, variant and
 * test id do not reach a custom section.
 */
interface RowProps {
  leftText?: string;
  rightText?: string;
  /** In place of `rightText`, unless it gives nothing. */
  renderRightSection?: () => ReactNode;
  leftTextColor?: ColorName;
  rightTextColor?: ColorName;
  leftTextVariant?: TypescaleKey;
  rightTextVariant?: TypescaleKey;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** A label and its value. A value that needs more than half of the line takes it from the label. */
export function Row({
  leftText,
  rightText = '',
  renderRightSection,
  leftTextColor = 'B01',
  rightTextColor = 'B01',
  leftTextVariant = 'Body2-Reg',
  rightTextVariant = 'Body2-Reg',
  style,
  testID,
}: RowProps) {
  const styles = useStyles();
  const split = useSplit();
  return (
    <View style={[styles.row, style]} testID={testID}>
      <ZUITextView variant={leftTextVariant} color={leftTextColor} style={split.start}>
        {leftText}
      </ZUITextView>
      {renderRightSection?.() ?? (
        <ZUITextView
          variant={rightTextVariant}
          color={rightTextColor}
          style={styles.value}
          testID={testIds.ROW_RIGHT_TEXT}
        >
          {rightText}
        </ZUITextView>
      )}
    </View>
  );
}

/**
 * If the value wraps to a line of its own, flex-end keeps it at the right edge. The gap is set
 * between columns only, so wrapped lines get no extra space.
 */
const useStyles = makeStyles(({ fonts, spacing }) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    columnGap: spacing.s3,
  },
  value: { ...fonts.figures, textAlign: 'right' },
}));
