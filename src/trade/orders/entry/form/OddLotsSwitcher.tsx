import { View } from 'react-native';

import { ParsedOrderTypeEnum, SG_GENERAL_LOT_SIZE } from '@/constants/money';
import { renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { Numeric } from '@/utils/decimal';

const oddLotsSwitcherTestIds = addPackage({
  CONTAINER: 'odd_lots_switcher_container',
  CAPTION: 'odd_lots_switcher_caption',
  DESCRIPTION: 'odd_lots_switcher_description',
  PROCEED_CTA: 'proceed_cta',
  SWITCH_CTA: 'switch_cta',
});
const testIds = oddLotsSwitcherTestIds;

interface OddLotsSwitcherProps {
  isVisible: boolean;
  /** False offers a board lot in place of an odd one. */
  toOddLot: boolean;
  lotSize: Numeric;
  onSwitch: (type: ParsedOrderTypeEnum) => void;
  /** With the order as it was entered. */
  onProceed: () => void;
  onDismiss: () => void;
}

/** Offers the order type that suits the quantity better. */
export function OddLotsSwitcher({
  isVisible,
  toOddLot,
  lotSize,
  onSwitch,
  onProceed,
  onDismiss,
}: OddLotsSwitcherProps) {
  const styles = useStyles();
  const texts = useActTranslations().trade_screen.odd_lot_switcher;
  const offer = toOddLot ? texts.to_odd_lot : texts.to_board_lot;
  const lot = { lot: renderQuantity(lotSize ?? SG_GENERAL_LOT_SIZE) };
  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      label={offer.caption}
      showTitleBar={false}
      testID={testIds.CONTAINER}
      onDismiss={onDismiss}
    >
      <View style={styles.content}>
        <ZUITextView role="heading" variant="Price4-Reg" testID={testIds.CAPTION}>
          {offer.caption}
        </ZUITextView>
        <ZUITextView color="B03" testID={testIds.DESCRIPTION} style={styles.description}>
          {interpolate(offer.description, lot)}
        </ZUITextView>
        <ZUIButton
          size="large"
          testID={testIds.SWITCH_CTA}
          onPress={() =>
            onSwitch(toOddLot ? ParsedOrderTypeEnum.ODD_LOT_LIMIT : ParsedOrderTypeEnum.LIMIT)
          }
        >
          {interpolate(offer.switch_cta, lot)}
        </ZUIButton>
        <ZUIButton size="large" variant="outlined" testID={testIds.PROCEED_CTA} onPress={onProceed}>
          {texts.proceed_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s3 },
  description: { marginBottom: spacing.s3 },
}));
