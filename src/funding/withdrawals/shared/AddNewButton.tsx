/*
 * Draws a pressable row with a plus, an upper-case title and a caret. It holds no state and hands
 * each press to the caller, as SingleSelectBottomSheet uses it below its options.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { Plus } from '@/forms-charts/icons/Plus';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface AddNewButtonProps {
  title: string;
  onPress: () => void;
  /**
   * Applied after the row's own style, so the caller's value wins where both set the same
   * property.
   */
  style?: StyleProp<ViewStyle>;
}

/** The last row of a list of accounts or portfolios: it adds one more. */
export function AddNewButton({ title, onPress, style }: AddNewButtonProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={title}
      scaleOnPress={false}
      style={[styles.row, style]}
      onPress={onPress}
    >
      <ZUIIcon source={Plus} size={20} color="B07" />
      <ZUITextView upperCase variant="Label3-Wide" color="B07" style={styles.title}>
        {title}
      </ZUITextView>
      <ZUIIcon source={CaretRight} size={16} color="B07" />
    </AnimatedRipple>
  );
}

/**
 * The title's flex pushes the caret to the far edge, and minHeight lets the row grow with a long
 * title.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s3,
  },
  title: { flex: 1 },
}));
