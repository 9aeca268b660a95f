import Big from 'big.js';
import { View } from 'react-native';

import { SecurityTypeEnum } from '@/constants/trade';
import { formatCurrencyAmount, renderPercentage } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ORDER_CONFIRM_MODAL_EVENTS as EVENTS } from '@/services/analytics/tradeOrders';
import type { OrderEstimate } from '@/store/trade-account/orderThunks';
import { getCashbackValue } from '@/trade/baskets-stories/store/cashback';
import type { OrderSecurity } from '@/trade/orders/entry/form/orderForm';
import { type SummaryRow, SummaryRows } from '@/ui/surfaces/SummaryRows';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { type Numeric, toDecimal } from '@/utils/decimal';

import { getConversionLines } from './conversionLines';
import { SubText } from './SubText';
import { orderConfirmTestIds as testIds } from './testIds';
import { useExplanation } from './useExplanation';

interface ReviewCostsProps {
  security: OrderSecurity;
  estimate: OrderEstimate;
}

/** The fees of an order, and the other currencies that would be changed to pay for it. */
export function ReviewCosts({ security, estimate }: ReviewCostsProps) {
  const styles = useStyles();
  const texts = useActTranslations().trade_screen.order_confirm_modal;
  const aboutTradingFee = useExplanation(texts.trading_fee_tooltip, EVENTS.tradingFeeTooltipClick);
  const aboutClearingFee = useExplanation(
    texts.clearing_fee_tooltip,
    EVENTS.clearingFeeTooltipClick,
  );
  const money = (value: Numeric) => formatCurrencyAmount(value, security.currency);

  const charged = toDecimal(estimate.platformFees) ?? new Big(0);
  const isReduced = toDecimal(estimate.actualCommission)?.gt(charged);
  const cashback =
    security.securityType === SecurityTypeEnum.BASKET && charged.gt(0)
      ? toDecimal(security.cashbackPercentage)
      : undefined;
  const otherFees = Object.entries(estimate.thirdPartyFeeDetail ?? {});
  const otherTotal = otherFees.reduce(
    (sum, [, fee]) => sum.plus(toDecimal(fee.feeCharged) ?? 0),
    new Big(0),
  );
  const conversions = getConversionLines(estimate, security.currency);

  const rows: SummaryRow[] = [
    {
      id: 'trading_fee',
      label: texts.trading_fee_text,
      value: money(estimate.platformFees),
      formerValue: isReduced ? money(estimate.actualCommission) : undefined,
      ...aboutTradingFee,
    },
    {
      id: 'cashback',
      label: texts.cashback_text,
      value: cashback?.gt(0)
        ? interpolate(texts.cashback_value_text, {
            percentage: renderPercentage(cashback),
            limit: getCashbackValue(cashback.toString()),
          })
        : undefined,
    },
    {
      id: 'clearing_fee',
      label: texts.clearing_fee_text,
      value: otherFees.length > 0 ? money(otherTotal) : undefined,
      tooltip: aboutClearingFee.tooltip,
      note: (
        <>
          {aboutClearingFee.note}
          <View style={styles.otherFees}>
            {otherFees.map(([key, fee]) => (
              <View key={key} style={styles.fee}>
                <View style={styles.feeName}>
                  <ZUITextView variant="Caption1-Semi" testID={testIds.OTHER_FEES_KEY}>
                    {fee.displayText}
                  </ZUITextView>
                  <ZUITextView variant="Caption1-Reg" color="B03">
                    {fee.feeDetail}
                  </ZUITextView>
                </View>
                <ZUITextView variant="Caption1-Semi" testID={testIds.OTHER_FEES_VALUE}>
                  {money(fee.feeCharged)}
                </ZUITextView>
              </View>
            ))}
          </View>
        </>
      ),
    },
    {
      id: 'funds_used',
      label: texts.funds_used_text,
      value:
        conversions.length > 0 ? Object.keys(estimate.estimatedFundsUsed).join(', ') : undefined,
      note: [...conversions, texts.conversion_fee_text].map((line) => (
        <SubText key={line}>{line}</SubText>
      )),
    },
  ];
  return <SummaryRows rows={rows} />;
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  otherFees: {
    gap: spacing.s2,
    padding: spacing.s3,
    borderRadius: radius.s,
    backgroundColor: colors.G01,
  },
  fee: { flexDirection: 'row', gap: spacing.s2 },
  feeName: { flex: 1 },
}));
