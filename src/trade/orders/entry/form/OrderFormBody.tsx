import { type ReactNode, useEffect, useReducer, useRef } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OrderSideEnum, ParsedOrderTypeEnum } from '@/constants/money';
import { SecurityTypeEnum } from '@/constants/trade';
import { NumpadWrapper } from '@/forms-charts/keypad/NumpadWrapper';
import { renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { TradeLimitCta } from '@/trade/orders/entry/help/TradeLimitCta';
import { hasTimeInForce } from '@/trade/orders/rules/orderTypeGroups';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { SlideButton } from '@/ui/press/SlideButton';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { type Numeric, toDecimal } from '@/utils/decimal';

import { BuyingPowerSection } from './BuyingPowerSection';
import { FrequencySelectField } from './FrequencySelectField';
import { type OrderForm, type OrderFormValues, type OrderSecurity, touchAll } from './orderForm';
import { getTimeInForceProps, TimeInForceField } from './TimeInForceField';

export const testIDs = addPackage({
  WARNING_MESSAGE: 'warning_message',
  TRADE_ORDER_FORM: 'trade_order_form',
  RECURRING_CONTINUE_CTA: 'recurring_continue_cta',
});

export interface OrderFormBodyProps {
  security: OrderSecurity;
  orderSide: OrderSideEnum;
  isRecurringBuy?: boolean;
  isUsingNumpad?: boolean;
  numpadBtnContainerStyle?: StyleProp<ViewStyle>;
  /** False gives a plain button. */
  showSliderSubmitBtn?: boolean;
  ctaLabel?: string;
  warningMessage?: string;
  /** Overrules what the order's side and type would show. */
  visibilityConfig?: { timeInForce?: boolean; frequency?: boolean; buyingPower?: boolean };
  /** What an order by value would come to. */
  estimatedShares?: (values: OrderFormValues) => Numeric;
  /** Comes on top of the buying power. */
  releasedCash?: Numeric;
  /** Stands above the keypad, where a buy has the buying power: the holding of a sale, say. */
  renderKeypadHeader?: (form: OrderForm) => ReactNode;
}

interface Props extends OrderFormBodyProps {
  form: OrderForm;
  showLoader: boolean;
  onSubmit: () => unknown;
  /** The screen's own fields. */
  children: ReactNode;
}

/** The fields scroll; the keypad and the slide stay where the thumb is. */
export function OrderFormBody({
  form,
  security,
  orderSide,
  isRecurringBuy = false,
  isUsingNumpad = true,
  numpadBtnContainerStyle,
  showSliderSubmitBtn = true,
  ctaLabel,
  warningMessage,
  visibilityConfig,
  estimatedShares,
  releasedCash,
  renderKeypadHeader,
  showLoader,
  onSubmit,
  children,
}: Props) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { height } = useFrame();
  const isTall = height >= 800;
  // Above the fields of a small phone it would push the price out of sight.
  const isWarningLast = height < 700;
  const texts = useActTranslations().trade_screen;
  const type = form.values.parsedOrderType;
  const shows = {
    timeInForce: hasTimeInForce(type),
    frequency: isRecurringBuy || type === ParsedOrderTypeEnum.RECURRING_MARKET_VALUE,
    buyingPower: orderSide === OrderSideEnum.BUY,
    ...visibilityConfig,
  };
  const shares = toDecimal(estimatedShares?.(form.values));
  // On a small phone a field's message may lie out of sight.
  const scroll = useRef<ScrollView>(null);
  const { errors, touched } = form;
  const [submitCount, countSubmit] = useReducer((count: number) => count + 1, 0);
  const isPriceRefused = Boolean(
    (touched.limitPrice && errors.limitPrice) || (touched.triggerPrice && errors.triggerPrice),
  );
  const isQuantityRefused = Boolean(touched.quantity && errors.quantity);
  useEffect(() => {
    if (isPriceRefused) scroll.current?.scrollToEnd();
    else if (isQuantityRefused) scroll.current?.scrollTo({ y: 0 });
  }, [isPriceRefused, isQuantityRefused, submitCount]);
  const submit = () => {
    countSubmit();
    touchAll(form);
    onSubmit();
  };
  const warning = warningMessage && (
    <ZUIBanner
      showInfoIcon
      type="warning"
      textVariant="Caption1-Reg"
      text={warningMessage}
      testID={testIDs.WARNING_MESSAGE}
    />
  );

  return (
    <>
      <ScrollView
        ref={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.fields}
      >
        {!isWarningLast && warning}
        <View style={[styles.own, isTall && styles.airy]}>
          {children}
          {!shows.frequency && (
            <TradeLimitCta
              amount={form.values.amount || form.values.value}
              country={security.country}
            />
          )}
          {shares?.gt(0) && (
            <ZUITextView color="B03" style={styles.estimate}>
              {interpolate(texts.estimated_shares_text, { shares: renderQuantity(shares) })}
            </ZUITextView>
          )}
        </View>
        {shows.timeInForce && (
          <TimeInForceField
            name="timeInForce"
            exchange={security.country}
            {...getTimeInForceProps(form.values, security.assetClass, texts)}
          />
        )}
        {shows.frequency && (
          <FrequencySelectField
            name="frequency"
            showMonthlyOnly={security.securityType === SecurityTypeEnum.BASKET}
          />
        )}
        {isWarningLast && warning}
      </ScrollView>
      <View style={[styles.panel, numpadBtnContainerStyle]}>
        {shows.buyingPower && (
          <BuyingPowerSection
            currency={security.currency}
            stockCountry={security.country}
            assetClass={security.assetClass}
            securityType={security.securityType}
            orderType={type}
            releasedCash={releasedCash}
          />
        )}
        {renderKeypadHeader?.(form)}
        {isUsingNumpad && <NumpadWrapper />}
        {showSliderSubmitBtn ? (
          <SlideButton
            label={ctaLabel ?? texts.slide_to_review_cta}
            showLoader={showLoader}
            style={styles.submit}
            onSlideComplete={submit}
          />
        ) : (
          <ZUIButton
            size="large"
            showLoader={showLoader}
            testID={testIDs.RECURRING_CONTINUE_CTA}
            containerStyle={styles.submit}
            onPress={submit}
          >
            {ctaLabel ?? texts.continue_cta}
          </ZUIButton>
        )}
        <View style={{ height: bottom }} />
      </View>
    </>
  );
}

const useStyles = makeStyles(({ colors, fonts, spacing }) => ({
  fields: {
    flexGrow: 1,
    gap: spacing.s2,
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s2,
  },
  own: { flexGrow: 1, gap: spacing.s4 },
  airy: { gap: spacing.s8 },
  estimate: { marginTop: -spacing.s2, textAlign: 'center', ...fonts.figures },
  panel: {
    paddingHorizontal: spacing.s6,
    paddingTop: spacing.s1,
    paddingBottom: spacing.s4,
    borderTopWidth: 1,
    borderTopColor: colors.B05,
    backgroundColor: colors.G01,
  },
  submit: { marginTop: spacing.s2 },
}));
