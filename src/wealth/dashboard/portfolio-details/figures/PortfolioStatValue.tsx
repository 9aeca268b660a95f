/*
 * Draws one titled figure as a pressable tile and registers its explanation for as long as the
 * tile is mounted. A plain string goes to ZUITextView, while a shared value goes to FigureText,
 * which can change without rendering the tile again. The press is left to the caller, which opens
 * the sheet where the registered field is explained.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { ToolTipIcon } from '@/wealth/catalogue/landing/ToolTipIcon';
import { DetailTooltip } from '@/wealth/dashboard/portfolio-details/explanations/DetailTooltip';

import { FigureText } from './FigureText';
import { useIsNarrow } from './useIsNarrow';

const testIds = addPackage({ STAT_HEADER: 'stat_header', STAT_VALUE: 'stat_value' });

interface PortfolioStatValueProps {
  title: string;
  /** An animated one follows the finger. */
  value: string | SharedValue<string>;
  /** Its entry in the sheet of explanations, which a press opens. */
  field: string;
  onPress: () => void;
  /** Greys a figure that isn't that of the selected day. */
  isSelectionActive?: boolean;
  icon?: IconSource;
  /** What the icon says. */
  iconLabel?: string;
  /**
   * Colours the value and the icon alike. While the tile is greyed, the value ignores it and the
   * icon is not shown.
   */
  color?: ColorName;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** One figure of a portfolio on a tile; two stand in a row. */
export function PortfolioStatValue({
  title,
  value,
  field,
  onPress,
  isSelectionActive = false,
  icon,
  iconLabel,
  color = 'B01',
  style,
  testID,
}: PortfolioStatValueProps) {
  const styles = useStyles();
  const { fonts } = useTheme();
  // On a narrow screen the tooltip icon gives its room to the value. The tile can still be
  // pressed.
  const isNarrow = useIsNarrow();
  const isTextLarge = useLargeText();
  const titleColor = isSelectionActive ? 'B05' : 'B03';
  // Both kinds of value take the same props, so they look alike and tests find them under one ID.
  // "as const" keeps the variant and the colours as literals, which FigureText's narrower types
  // need.
  const look = {
    variant: 'Sub3-Semi',
    color: isSelectionActive ? 'B05' : color,
    testID: testIds.STAT_VALUE,
  } as const;
  // Greying disables the press but leaves DetailTooltip mounted, so the field stays in the list of
  // explanations. The caller's style comes last and overrides the tile's own.
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      disabled={isSelectionActive}
      onPress={onPress}
      style={[styles.tile, isTextLarge && styles.whole, style]}
      testID={testID}
    >
      <DetailTooltip field={field} />
      <ZUITextView
        variant="Label4-Wide"
        color={titleColor}
        upperCase
        style={styles.title}
        testID={testIds.STAT_HEADER}
      >
        {title}
      </ZUITextView>
      <View style={styles.row}>
        {icon && !isSelectionActive && (
          <View role="img" aria-label={iconLabel}>
            <ZUIIcon source={icon} size={12} color={color} />
          </View>
        )}
        <View style={styles.value}>
          {typeof value === 'string' ? (
            <ZUITextView {...look} style={fonts.figures}>
              {value}
            </ZUITextView>
          ) : (
            <FigureText {...look} text={value} />
          )}
        </View>
        {!isNarrow && <ToolTipIcon tintColor={titleColor} />}
      </View>
    </AnimatedRipple>
  );
}

/**
 * A basis of 40% puts two tiles in a row, as a third would need 120%, and growing fills what is
 * left; a tile alone in its row takes the full width. With large text the basis becomes 100%, one
 * tile to a row.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  tile: {
    flexBasis: '40%',
    flexGrow: 1,
    justifyContent: 'space-between',
    gap: spacing.s1,
    paddingHorizontal: spacing.s3,
    paddingVertical: spacing.s2 + spacing.s1 / 2,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  whole: { flexBasis: '100%' },
  // The longest titles then fit on one line.
  title: { letterSpacing: -0.1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
  value: { flex: 1 },
}));
