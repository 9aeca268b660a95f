import { useId } from 'react';
import { View } from 'react-native';

import { MAX_INTEGER_VALUE, MAX_TRADE_VALUE } from '@/constants/money';
import { acceptsNumber } from '@/forms-charts/keypad/acceptsNumber';
import { NumberInput } from '@/forms-charts/keypad/NumberInput';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import type { TradableSecurity } from '@/trade/security/store/records';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { useFieldStyles } from './fieldStyles';
import { PercentStepper } from './PercentStepper';
import { getNextPercentage, getPercentageFromValue, getValueFromPecentage } from './targetRules';
import { testIDs } from './testIds';
import { tpaInputAnalytics } from './tpaInputAnalytics';

export interface MarketTarget {
  /** As it is typed. */
  amount: string;
  /** Against the price at the time of the last change. */
  percentage?: string;
  /** Else it was suggested, or reached in steps. */
  isTyped?: boolean;
}

interface MarketPriceFieldsProps {
  target: MarketTarget;
  error?: string;
  security: TradableSecurity;
  currentPrice: number;
  priceDpCount: number;
  onChange: (target: MarketTarget) => void;
  onSubmit: () => void;
}

/** A price, typed on the keypad or moved in whole percent from the current one. */
export function MarketPriceFields({
  target: { amount, percentage, isTyped },
  error,
  security,
  currentPrice,
  priceDpCount,
  onChange,
  onSubmit,
}: MarketPriceFieldsProps) {
  const styles = useFieldStyles();
  const texts = useActTranslations().price_alert_input_modal;
  const errorId = useId();
  const type = (text: string) => {
    // A step may have led above the limit, and deleting must still work there.
    const limit = text.length < amount.length ? undefined : MAX_TRADE_VALUE[security.country];
    if (!acceptsNumber(text, limit)) return;
    logAnalytics(tpaInputAnalytics.keyboardTap());
    onChange({
      amount: text,
      percentage: getPercentageFromValue(text, currentPrice),
      isTyped: true,
    });
  };
  const handlePercentClick = (increase: boolean) => {
    const next = getNextPercentage(percentage ?? '', increase);
    const price = Math.max(0, getValueFromPecentage(currentPrice, next));
    logAnalytics(tpaInputAnalytics.percentageButtonTap(next));
    onChange({ amount: price.toFixed(priceDpCount), percentage: next });
  };
  return (
    <>
      <View style={styles.group}>
        <ZUITextView color="B03" style={styles.caption}>
          {texts.market_price_desc_text}
        </ZUITextView>
        <NumberInput
          isUsingNumpad
          autoFocus
          hideError
          showValuePrefix
          value={amount}
          isSuggestion={!isTyped}
          placeholder="0"
          tradeCurrency={security.currency}
          aria-label={texts.market_price_desc_text}
          numpadCursorHeight={28}
          numpadTextVariant={amount.length > 10 ? 'Price4-Reg' : 'headline1'}
          containerStyles={{ alignSelf: 'stretch' }}
          onChange={type}
          onSubmitEditing={onSubmit}
        />
      </View>
      <View style={styles.group}>
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.caption}>
          {texts.market_price_adjust_price_text}
        </ZUITextView>
        <PercentStepper
          percentage={percentage}
          canLower={Number(amount) > 0}
          canRaise={Number(amount) < MAX_INTEGER_VALUE}
          testIDs={{ minus: testIDs.MINUS_BUTTON_TPA, plus: testIDs.PLUS_BUTTON_TPA }}
          onStep={handlePercentClick}
        />
        <View style={{ minHeight: 28 }}>
          <FieldInfo id={errorId} state="error" variant="Caption1-Reg">
            {error}
          </FieldInfo>
        </View>
      </View>
    </>
  );
}
