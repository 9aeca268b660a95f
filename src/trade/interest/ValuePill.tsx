/*
 * Shows a small card with a label, an optional tooltip button and a figure. The type of `value`
 * decides how the figure is drawn: a string becomes ordinary text, while a shared value goes to
 * SkiaText, which takes it as it is.
 */
import { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { SkiaText } from '@/forms-charts/graph/SkiaText';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { interestIncomeDashboardTestIDs } from './testIds';

interface ValuePillProps {
  label: string;
  /** A shared one follows the slider without a render of the page. */
  value: string | SharedValue<string>;
  /**
   * Leaving this out doesn't hide the button; `hideTooltip` does.
   */
  onToolTipPress?: () => void;
  hideTooltip?: boolean;
  testID?: string;
}

/** A figure under its label. Pills in a row share its width equally. */
export function ValuePill({
  label,
  value,
  onToolTipPress,
  hideTooltip = false,
  testID = interestIncomeDashboardTestIDs.VALUE_PILL,
}: ValuePillProps) {
  const styles = useStyles();
  // SkiaText is given an actual colour from the theme, where TextView takes the name of one.
  const { colors } = useTheme();
  return (
    <View testID={testID} style={styles.pill}>
      <View style={styles.head}>
        <TextView
          upperCase
          variant="LabelCaps-Regular-Sm"
          color="materialOnSurfaceVariant"
          style={styles.label}
        >
          {label}
        </TextView>
        {!hideTooltip && (
          <ToolTipButton
            aria-label={label}
            iconColor="neutralOnSurface"
            iconProps={{ size: 12 }}
            onPress={onToolTipPress}
          />
        )}
      </View>
      {typeof value === 'string' ? (
        <TextView variant="Body-Bolder-Md">{value}</TextView>
      ) : (
        <SkiaText text={value} fontSize={14} lineHeight={20} fontColor={colors.materialOnSurface} />
      )}
    </View>
  );
}

/**
 * Pills start from the same basis and grow at the same pace, which is what makes them equal.
 * Spreading the content keeps the figures of a row level at the bottom when one label wraps and
 * its neighbours are stretched to match.
 */
const useStyles = makeStyles(({ colors, growLength, radius, spacing }) => ({
  pill: {
    flexGrow: 1,
    flexBasis: growLength(120),
    justifyContent: 'space-between',
    gap: spacing.s1,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.neutralContainer,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1, minHeight: 16 },
  label: { flex: 1 },
}));
