/*
 * Lays out one line with a caption and its tooltip button in the left half and the value to the
 * right. It holds no state: a press on the button goes to the caller's `onPress`, and the caller
 * decides where the explanation appears.
 */
import { View } from 'react-native';

import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { dividendTestIds as testIds } from './shared/testIds';
import type { DividendProps } from './shared/useMonthlyPayout';

/** A figure beside its caption, which a tooltip explains. */
export function Dividend({ caption, value, onPress }: DividendProps) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <ZUITextView variant="Label6-WideReg" color="B03" style={styles.caption}>
          {caption}
        </ZUITextView>
        <ToolTipButton
          aria-label={caption}
          iconProps={{ testID: testIds.TOOLTIP_ICON }}
          testID={testIds.TOOLTIP_ICON_BUTTON}
          onPress={onPress}
        />
      </View>
      <ZUITextView variant="Sub3-Semi">{value}</ZUITextView>
    </View>
  );
}

/**
 * The fixed half makes the values of stacked rows start at the same place, whatever the length of
 * the captions. `flexShrink` lets a long caption wrap instead of pushing the button out of its
 * half.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
  half: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, width: '50%' },
  caption: { flexShrink: 1 },
}));
