import { StockInfo, type StockNames } from '@/trade/baskets-stories/bundles/StockInfo';
import { stockSearchCardTestIDs } from '@/trade/baskets-stories/bundles/testIds';
import { ZelCheckbox } from '@/ui/controls/ZelCheckbox';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { makeStyles } from '@/ui/theme/useTheme';

interface StockSearchCardProps extends StockNames {
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

export function StockSearchCard({
  selected,
  disabled,
  ticker,
  exchange,
  name,
  onPress,
}: StockSearchCardProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="checkbox"
      aria-label={`${ticker}, ${name}`}
      aria-checked={selected}
      disabled={disabled}
      throttleTime={0}
      testID={stockSearchCardTestIDs.CONTAINER}
      style={[styles.card, selected && styles.selected, disabled && styles.disabled]}
      onPress={onPress}
    >
      <StockInfo ticker={ticker} exchange={exchange} name={name} />
      <ZelCheckbox
        type="square"
        state={selected ? 'checked' : 'unchecked'}
        testID={stockSearchCardTestIDs.CHECKBOX}
      />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s2,
  },
  selected: { backgroundColor: colors.primaryContainerLow },
  disabled: { opacity: 0.4 },
}));
