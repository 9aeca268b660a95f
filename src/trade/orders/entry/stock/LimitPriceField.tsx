import { useState } from 'react';
import { View } from 'react-native';

import type { OrderSideEnum } from '@/constants/money';
import type { ExchangeEnum } from '@/constants/trade';
import {
  formatNumberWithCommas,
  getCurrencySymbol,
  renderTickerPrice,
} from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { OrderField } from '@/trade/orders/entry/form/OrderField';
import { InfoModal } from '@/ui/modals/InfoModal';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { FieldText } from './FieldText';
import { CandleBarsIcon } from './oddLotIcons';

const testIds = addPackage({ ODD_LOT_INFO_LINK: 'odd_lot_info_link' });

interface LimitPriceFieldProps {
  price: number;
  currency: string;
  country: ExchangeEnum;
  /** The side of an odd-lot order, whose price may differ from the market's. */
  oddLotSide?: OrderSideEnum;
}

/** The limit, under the price that it is measured against. */
export function LimitPriceField({ price, currency, country, oddLotSide }: LimitPriceFieldProps) {
  const styles = useStyles();
  const texts = useActTranslations().trade_screen;
  const [isExplained, setExplained] = useState(false);
  const livePrice =
    getCurrencySymbol(currency) + formatNumberWithCommas(renderTickerPrice(price, country));

  const renderLimitPriceLabel = () => (
    <FieldText
      text={oddLotSide ? texts.odd_lot_disclaimer[oddLotSide] : texts.limit_field_label}
      values={{ livePrice }}
      linkTestID={testIds.ODD_LOT_INFO_LINK}
      onLinkPress={() => setExplained(true)}
    />
  );
  return (
    <View>
      <OrderField
        compact
        name="limitPrice"
        aria-label={texts.limit_price_name}
        label={renderLimitPriceLabel()}
        tradeCurrency={currency}
      />
      <InfoModal
        isVisible={isExplained}
        caption={texts.odd_lot_info_modal.caption}
        description={() => (
          <View style={styles.explanation}>
            <CandleBarsIcon />
            <ZUITextView style={styles.text}>{texts.odd_lot_info_modal.description}</ZUITextView>
          </View>
        )}
        onDismiss={() => setExplained(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  explanation: { flexDirection: 'row', gap: spacing.s3 },
  text: { flex: 1 },
}));
