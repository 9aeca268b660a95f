/*
 * Places the buy and sell buttons in a bar at the bottom of the screen, with a line above them
 * when trading is restricted. Metadata and asset class come from the store by stockId and become
 * the buttons' default props, which the caller's props can replace. The same metadata goes to
 * Restriction, which picks the explanation. How many buttons share the width depends on whether
 * options are enabled.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { useOptionsEnabled } from '@/trade/holdings-watch/useOptionsEnabled';
import { BuySellBtns, type BuySellBtnsProps } from '@/trade/orders/entry/gates/BuySellBtns';
import { selectStockMetaData, selectStockOverviewData } from '@/trade/security/store/selectors';
import type { SecurityMeta } from '@/trade/security/store/slice';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { testIDs } from './testIDs';

/** The raised bar at the foot of a security's screens. What the caller gives holds over the security's metadata. */
export function BuySellBtnStockdetails(props: BuySellBtnsProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  // Buttons get equal fixed widths, for two or for three when options are enabled. If the frame
  // were 390 wide and spacing.s12 were 48, that would be 171 or 114 each. With large text they
  // grow and shrink instead.
  const { width } = useFrame();
  const isTextLarge = useLargeText();
  // An inset of 0 is falsy, so a screen without one gets spacing.s8 as its bottom padding.
  const { bottom } = useSafeAreaInsets();
  const { stockId } = props;
  // Until the metadata is there, no restriction is shown and the flags passed to the buttons are
  // undefined.
  const meta = useAppSelector((state) => selectStockMetaData(state, stockId));
  const assetClass = useAppSelector(
    (state) => selectStockOverviewData(state, stockId)?.stockDetails.assetClass,
  );
  // The hook has to stay on the left: behind the && it would be skipped whenever the metadata says
  // no, and the order of hooks would change between renders.
  const isOptionsEnabled = useOptionsEnabled() && Boolean(meta?.isOptionsTradingEnabled);
  // The caller's props are spread last on the buttons, so they win over the store's values and the
  // styles set here.
  return (
    <ZUISurface
      elevation={4}
      testID={testIDs.BUY_SELL_BTNS}
      style={[styles.bar, { paddingBottom: bottom || spacing.s8 }]}
    >
      {meta && <Restriction {...meta} />}
      <View style={styles.buttons}>
        <BuySellBtns
          assetClass={assetClass}
          isBuyable={meta?.isBuyable}
          isSellable={meta?.isSellable}
          isCarRestricted={meta?.isCarRestricted}
          isOptionsEnabled={isOptionsEnabled}
          btnStyles={[
            styles.button,
            isTextLarge
              ? styles.asLabel
              : { width: (width - spacing.s12) / (isOptionsEnabled ? 3 : 2) },
          ]}
          labelStyle={styles.label}
          {...props}
        />
      </View>
    </ZUISurface>
  );
}

/** Why a button is pale. */
function Restriction({ isBuyable, isSellable }: Pick<SecurityMeta, 'isBuyable' | 'isSellable'>) {
  const styles = useStyles();
  const texts = useActTranslations().stock_details_screen;
  if (isBuyable && isSellable) return null;
  // Means something only when exactly one side is open: buyable alone gives the not-sellable text,
  // sellable alone the not-buyable one. With neither, the not-tradable text is used below.
  const oneSided = isBuyable ? texts.not_sellable_text : texts.not_buyable_text;
  return (
    <ZUITextView variant="Caption1-Reg" color="B03" style={styles.label}>
      {isBuyable || isSellable ? oneSided : texts.not_tradable_text}
    </ZUITextView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: { gap: spacing.s2, padding: spacing.s4, borderRadius: 0 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.s2 },
  button: { minWidth: 0, justifyContent: 'center' },
  /** The longest label then gets the most room. */
  asLabel: { flexGrow: 1, flexShrink: 1 },
  label: { textAlign: 'center' },
}));
