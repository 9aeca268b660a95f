import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppSelector } from '@/store/hooks';
import { useOptionsEnabled } from '@/trade/holdings-watch/useOptionsEnabled';
import { BuySellBtns, type BuySellBtnsProps } from '@/trade/orders/entry/gates/BuySellBtns';
import { selectStockMetaData, selectStockOverviewData } from '@/trade/security/store/selectors';
import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { useFrame } from '@/ui/theme/device';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { testIDs } from './testIDs';

/** The raised bar at the foot of a security's screens. What the caller gives holds over the security's metadata. */
export function BuySellBtnStockdetails(props: BuySellBtnsProps) {
  const styles = useStyles();
  const { spacing } = useTheme();
  const { width } = useFrame();
  const { bottom } = useSafeAreaInsets();
  const { stockId } = props;
  const meta = useAppSelector((state) => selectStockMetaData(state, stockId));
  const assetClass = useAppSelector(
    (state) => selectStockOverviewData(state, stockId)?.stockDetails.assetClass,
  );
  const isOptionsEnabled = useOptionsEnabled() && Boolean(meta?.isOptionsTradingEnabled);
  return (
    <ZUISurface
      elevation={4}
      testID={testIDs.BUY_SELL_BTNS}
      style={[styles.bar, { paddingBottom: bottom || spacing.s8 }]}
    >
      <BuySellBtns
        assetClass={assetClass}
        isBuyable={meta?.isBuyable}
        isSellable={meta?.isSellable}
        isCarRestricted={meta?.isCarRestricted}
        isOptionsEnabled={isOptionsEnabled}
        btnStyles={[styles.button, { width: (width - spacing.s12) / (isOptionsEnabled ? 3 : 2) }]}
        labelStyle={styles.label}
        {...props}
      />
    </ZUISurface>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.s4,
    borderRadius: 0,
  },
  button: { minWidth: 0, justifyContent: 'center' },
  label: { textAlign: 'center' },
}));
