/*
 * Draws one stock as a pressable tile with its icon, name and ticker. It holds no state and hands
 * the stock's id to onPress, leaving it to the parent what a press does.
 */
import { View } from 'react-native';

import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { PopularStock } from './popularStocks';

/**
 * CONTAINER is only the default: a testID from the parent takes its place, while the ids inside
 * the tile stay the same.
 */
const testIds = addPackage({
  CONTAINER: 'security_card_container',
  ICON: 'security_card_icon',
  NAME: 'security_card_name',
  TICKER: 'security_card_ticker',
});

/**
 * Built on PopularStock, so that an entry of the list can be spread straight into the props.
 */
interface SecurityCardProps extends PopularStock {
  /**
   * Gets the full id, such as 'TSLA:US', not the ticker.
   */
  onPress: (stockId: string) => void;
  testID?: string;
}

export function SecurityCard({
  icon,
  name,
  ticker,
  stockId,
  onPress,
  testID = testIds.CONTAINER,
}: SecurityCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      style={styles.card}
      onPress={() => onPress(stockId)}
    >
      <View style={styles.frame}>
        <AppImage source={icon} testID={testIds.ICON} style={styles.icon} />
      </View>
      <ZUITextView
        variant="Caption1-Semi"
        numberOfLines={1}
        adjustsFontSizeToFit
        testID={testIds.NAME}
      >
        {name}
      </ZUITextView>
      <ZUITextView variant="Caption2-Reg" color="B03" testID={testIds.TICKER}>
        {ticker}
      </ZUITextView>
    </AnimatedRipple>
  );
}

/**
 * In a row 300 wide, 31% is 93 and wins over the width of 96: three tiles take 279 and leave 21
 * for the two gaps. The frame's radius of 20 is half its side, which makes the icon round.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    width: 96,
    // Three of them fit into the narrowest phone, with room between them.
    maxWidth: '31%',
    minHeight: 96,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s1,
  },
  frame: { width: 40, height: 40, marginBottom: 2, borderRadius: 20, overflow: 'hidden' },
  icon: { width: 40, height: 40 },
}));
