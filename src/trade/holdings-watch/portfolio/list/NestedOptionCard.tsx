import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { OptionTypeEnum } from '@/constants/trade';
import { renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { selectTickerPrice } from '@/store/prices/selectors';
import { useFocusedSelector } from '@/store/prices/useFocusedSelector';
import type { Holding, OptionMeta } from '@/store/trade-account/slice';
import { getShortContractName } from '@/trade/orders/options/contractNames';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { TextView } from '@/ui/text/TextView';

import { useCardStyles } from './cardStyles';
import { ChangeMovement } from './ChangeMovement';
import { nestedHoldingsCardTestIds as ids } from './testIds';
import { type ChangeDisplay, useLivePosition } from './useLivePosition';

interface NestedOptionCardProps extends ChangeDisplay {
  option: Holding;
  meta: OptionMeta;
  /** Counts until the underlying's first tick. */
  underlyingPrice?: number;
}

/** An option position under its underlying. */
export function NestedOptionCard({
  option,
  meta,
  underlyingPrice,
  ...display
}: NestedOptionCardProps) {
  const styles = useCardStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations().portfolio_screen.holding_card;
  const live = useLivePosition(option, display.showOneDayChange);
  const isInTheMoney = useFocusedSelector((state) => {
    const price = selectTickerPrice(state, meta.underlyingTicker, option.country, underlyingPrice);
    if (price === undefined) return false;
    return meta.type === OptionTypeEnum.CALL ? price > meta.strikePrice : price < meta.strikePrice;
  });
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      testID={ids.CONTAINER}
      style={styles.option}
      onPress={() => navigation.navigate(ActRoutes.CONTRACT_DETAILS, { option })}
    >
      <View style={styles.line}>
        <TextView variant="Caption1-Semi" testID={ids.NAME} style={styles.shrinks}>
          {getShortContractName(meta)}
        </TextView>
        <TextView variant="Caption1-Semi" testID={ids.CURRENT_VALUE} style={styles.figure}>
          {live.value}
        </TextView>
      </View>
      <View style={styles.line}>
        <TextView variant="Caption1-Reg" color="B03" style={styles.shrinks}>
          <TextView variant="Caption1-Reg" color="B03" testID={ids.QTY}>
            {option.units === 1
              ? texts.one_contract_text
              : interpolate(option.units < 0 ? texts.sold_contracts_text : texts.contracts_text, {
                  units: renderQuantity(Math.abs(option.units)),
                })}
          </TextView>
          {' · '}
          <TextView variant="Caption1-Reg" color="B03" testID={ids.AVG_COST}>
            {interpolate(texts.short_cost_text, { cost: live.averageCost })}
          </TextView>
        </TextView>
        <ChangeMovement
          change={live.change}
          changePercentage={live.changePercentage}
          showPercentage={display.showPercentageChange}
          currency={option.currency}
          hasBackground={false}
          testID={ids.CHANGE_VALUE}
        />
      </View>
      {isInTheMoney && (
        <View style={styles.line}>
          <ZelBadge tone="positive" text={texts.in_the_money_text} testID={ids.ITM_LABEL} />
        </View>
      )}
    </AnimatedRipple>
  );
}
