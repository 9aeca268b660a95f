/*
 * Stacks a caption over an amount and, if asked, adds a button that opens a sheet with an
 * explanation. The props it does not use itself are gathered and handed on to Amount, which does
 * the formatting and colouring. Whether the sheet is open is state of this component alone; the
 * caller is only told of the press.
 */
import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName, TypescaleKey } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { Amount, type AmountProps } from './Amount';
import { testIds } from './valueTestIds';

/**
 * The two omitted props come back as amountTextVariant and amountTestID, since the caption has a
 * test id of its own. Left undefined, they let Amount's defaults apply.
 */
interface PortfolioValueProps extends Omit<AmountProps, 'textVariant' | 'testID'> {
  caption: string;
  captionTextColor?: ColorName;
  amountTextVariant?: TypescaleKey;
  /** The number 0 shows as a dash. */
  showHyphen?: boolean;
  /**
   * Governs both the button and the sheet, so the tooltip texts have no effect without it.
   */
  showToolTip?: boolean;
  tooltipCaption?: string;
  tooltipDescription?: string;
  onTooltipPress?: () => void;
  containerStyles?: StyleProp<ViewStyle>;
  labelTestID?: string;
  amountTestID?: string;
}

/** An amount under its caption, which may be explained in a sheet. */
export function PortfolioValue({
  caption,
  captionTextColor = 'B03',
  amountTextVariant,
  showHyphen = false,
  showToolTip = false,
  tooltipCaption,
  tooltipDescription,
  onTooltipPress,
  containerStyles,
  labelTestID = testIds.PORTFOLIO_CARD_LABEL,
  amountTestID,
  ...figure
}: PortfolioValueProps) {
  const styles = useStyles();
  const [isExplained, setExplained] = useState(false);
  // Opening does not depend on the caller: the sheet is shown even when no onTooltipPress is
  // given.
  const explain = () => {
    setExplained(true);
    onTooltipPress?.();
  };
  return (
    <View style={[styles.block, containerStyles]}>
      <View style={styles.caption}>
        <ZUITextView variant="Label4-Wide" color={captionTextColor} upperCase testID={labelTestID}>
          {caption}
        </ZUITextView>
        {showToolTip && (
          <ToolTipButton aria-label={tooltipCaption} iconColor="B03" onPress={explain} />
        )}
      </View>
      {showHyphen && figure.amount === 0 ? (
        <ZUITextView variant="Sub3-Semi" color="B01" testID={amountTestID}>
          -
        </ZUITextView>
      ) : (
        <Amount {...figure} textVariant={amountTextVariant} testID={amountTestID} />
      )}
      {showToolTip && (
        <ZUIBottomSheetModal
          isVisible={isExplained}
          title={tooltipCaption}
          showCloseBtn
          onDismiss={() => setExplained(false)}
        >
          <ZUITextView variant="Body2-Reg">{tooltipDescription}</ZUITextView>
        </ZUIBottomSheetModal>
      )}
    </View>
  );
}

/**
 * The caller's containerStyles come after block in the style array, so they win where both set the
 * same property.
 */
const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s1 },
  caption: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
