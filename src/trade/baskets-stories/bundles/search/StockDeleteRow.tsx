import { View } from 'react-native';

import { DeleteStockButton } from '@/trade/baskets-stories/bundles/DeleteStockButton';
import { StockInfo, type StockNames } from '@/trade/baskets-stories/bundles/StockInfo';
import { StockDeleteRowTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

export function StockDeleteRow({
  ticker,
  exchange,
  name,
  onPress,
}: StockNames & { onPress: () => void }) {
  const styles = useStyles();
  return (
    <View testID={StockDeleteRowTestIDs.DELETE_ROW} style={styles.row}>
      <StockInfo ticker={ticker} exchange={exchange} name={name} />
      <DeleteStockButton ticker={ticker} onPress={onPress} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s2,
    paddingRight: spacing.s3,
  },
}));
