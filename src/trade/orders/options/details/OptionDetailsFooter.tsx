import { View } from 'react-native';

import { OrderSideEnum } from '@/constants/money';
import { OPTION_CONTRACT_SIZE } from '@/constants/trade';
import { renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { OPTION_CURRENCY, usePremium } from '@/trade/orders/options/useLivePrices';
import type { OptionContract, OptionDetail } from '@/trade/security/store/records';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { product } from '@/utils/decimal';

import { ValuePill } from './ValuePill';

interface OptionDetailsFooterProps {
  contract: OptionContract;
  quote: OptionDetail['performanceMetrics'] | undefined;
  underlyingTicker: string;
  orderSide: OrderSideEnum;
  missingShares: number;
  onProceed: () => void;
}

/** What one contract comes to, and the way on. A bubble says why, where that way leads to shares first. */
export function OptionDetailsFooter({
  contract,
  quote,
  underlyingTicker,
  orderSide,
  missingShares,
  onProceed,
}: OptionDetailsFooterProps) {
  const styles = useStyles();
  const texts = useActTranslations().option_details_modal;
  const lastPrice = usePremium(contract);
  const isBuy = orderSide === OrderSideEnum.BUY;
  const price = (isBuy ? quote?.askPrice : quote?.bidPrice) || lastPrice;
  const tradeLabel = isBuy ? texts.buy_cta : texts.sell_cta;
  return (
    <View style={styles.footer}>
      {missingShares > 0 && (
        <View style={styles.bubble}>
          <ZUITextView variant="Caption1-Reg" color="B02">
            {interpolate(texts.missing_shares_text, {
              needed: OPTION_CONTRACT_SIZE,
              missing: renderQuantity(missingShares),
              ticker: underlyingTicker,
            })}
          </ZUITextView>
          <View style={styles.pointer} />
        </View>
      )}
      <View style={styles.row}>
        <ValuePill
          title={texts.per_contract_text}
          value={
            price > 0
              ? renderPriceValue(product(price, OPTION_CONTRACT_SIZE), OPTION_CURRENCY)
              : '-'
          }
        />
        <ZUIButton size="large" onPress={onProceed}>
          {missingShares > 0 ? texts.buy_shares_cta : tradeLabel}
        </ZUIButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  footer: { gap: spacing.s3, paddingTop: spacing.s3 },
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s3,
  },
  bubble: {
    alignSelf: 'flex-end',
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  pointer: {
    position: 'absolute',
    right: spacing.s16,
    bottom: -5,
    width: 10,
    height: 10,
    transform: [{ rotate: '45deg' }],
    backgroundColor: colors.G03,
  },
}));
