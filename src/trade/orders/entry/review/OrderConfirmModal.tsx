import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { UserFlags } from '@/constants/flags';
import { DERIVATIVE, ExchangeEnum, SecurityTypeEnum } from '@/constants/trade';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { putUserAccountMetadata } from '@/store/user/metadataThunks';
import { selectUserFlag } from '@/store/user/selectors';
import { BasketComposition } from '@/trade/orders/entry/basket/BasketComposition';
import { ObligationBanner } from '@/trade/orders/entry/form/ObligationBanner';
import type { OrderSheetProps } from '@/trade/orders/entry/form/orderForm';
import { useClosedMarketText } from '@/trade/orders/entry/useClosedMarketText';
import { useUcitsLocalDates } from '@/trade/orders/entry/useUcitsLocalDates';
import { hasLimitPrice } from '@/trade/orders/rules/orderTypeGroups';
import { CheckboxWithLabel } from '@/ui/controls/CheckboxWithLabel';
import { Loader } from '@/ui/feedback/Loader';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';
import { toDecimal } from '@/utils/decimal';

import { ReviewCosts } from './ReviewCosts';
import { ReviewHeader } from './ReviewHeader';
import { ReviewTerms } from './ReviewTerms';
import { orderConfirmTestIds as testIds } from './testIds';
import { type ReviewedOrder, useOrderEstimate } from './useOrderEstimate';

/** A limit that is further from the market than this share of the price may be a slip of the finger. */
const FAR_FROM_MARKET = 0.1;

/** The last look at an order, with what the brokerage expects it to come to. */
export function OrderConfirmModal(props: OrderSheetProps) {
  const { isVisible, values, onDismiss } = props;
  const { caption } = useActTranslations().trade_screen.order_confirm_modal;
  const { height } = useFrame();

  // Each opening reviews the values of that moment afresh, so what is confirmed is what was estimated.
  const [opening, setOpening] = useState({ isVisible, values, count: 0 });
  if (opening.isVisible !== isVisible)
    setOpening(
      isVisible ? { isVisible, values, count: opening.count + 1 } : { ...opening, isVisible },
    );

  return (
    <ZUIBottomSheet
      isVisible={isVisible}
      title={caption}
      scrollable={false}
      testID={testIds.CONTAINER}
      style={{ minHeight: height * 0.6, maxHeight: height * 0.95 }}
      onDismiss={onDismiss}
    >
      <Review key={opening.count} {...props} values={opening.values} />
    </ZUIBottomSheet>
  );
}

function Review({ isVisible: _, showLoader, onConfirm, onDismiss, ...order }: OrderSheetProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const {
    order_confirm_modal: texts,
    recurring_confirm_modal,
    auto_invest_amount_label,
  } = useActTranslations().trade_screen;
  const { security, values } = order;
  const { estimate, isAwaited } = useOrderEstimate({ ...order, showLoader, onDismiss });
  const { orderExecutionTime } = useUcitsLocalDates();
  const closedMarketText = useClosedMarketText(security, values.orderType);
  const isSkipped = useAppSelector((state) =>
    selectUserFlag(state, UserFlags.AT_SKIP_ORDER_REVIEW),
  );
  const [skipsFromNowOn, setSkipsFromNowOn] = useState(Boolean(isSkipped));

  const confirm = () => {
    dispatch(putUserAccountMetadata({ [UserFlags.AT_SKIP_ORDER_REVIEW]: skipsFromNowOn }));
    onConfirm({
      ...values,
      estimatedUnits: estimate?.estimatedUnits,
      estimatedPrice: estimate?.estimatedPrice,
      estimatedTxnValue: estimate?.estimatedTxnValue,
      executionDateTime:
        security.country === ExchangeEnum.UCITS ? orderExecutionTime?.toISOString() : undefined,
    });
  };

  const plainLabel = order.isRecurringBuy ? auto_invest_amount_label : texts.amount_text;
  return (
    <>
      <ScrollView contentContainerStyle={styles.content}>
        <ReviewHeader {...order} />
        {isAwaited && !estimate ? (
          <Loader />
        ) : (
          <>
            <View accessible style={styles.total}>
              <ZUITextView
                variant="Price2-Reg"
                numberOfLines={1}
                adjustsFontSizeToFit
                testID={testIds.TRANSACTION_VALUE}
              >
                {formatCurrencyAmount(
                  estimate?.estimatedTxnValue ?? values.value,
                  security.currency,
                )}
              </ZUITextView>
              <ZUITextView color="B03">
                {estimate ? texts.transaction_value_text : plainLabel}
              </ZUITextView>
            </View>
            <ObligationBanner security={security} values={values} />
            {isLimitFarOff(order) && (
              <ZUIBanner
                showInfoIcon
                type="warning"
                textVariant="Caption1-Reg"
                text={texts.limit_warning_text}
              />
            )}
            {closedMarketText && !order.isRecurringBuy && (
              <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={closedMarketText} />
            )}
            <ReviewTerms {...order} estimate={estimate} />
            {estimate && <ReviewCosts security={security} estimate={estimate} />}
            {order.isRecurringBuy && (
              <ZUITextView variant="Caption1-Reg" color="B03">
                {recurring_confirm_modal.basket_fees_text}
              </ZUITextView>
            )}
            {security.securityType === SecurityTypeEnum.BASKET && (
              <BasketComposition composition={security.composition} />
            )}
          </>
        )}
      </ScrollView>
      <View style={styles.footer}>
        <CheckboxWithLabel
          label={texts.skip_review_label}
          labelProps={{ variant: 'Body2-Reg' }}
          value={skipsFromNowOn}
          onChange={setSkipsFromNowOn}
        />
        {skipsFromNowOn && (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {texts.skip_review_text}
          </ZUITextView>
        )}
        <ZUIButton
          size="large"
          disabled={isAwaited}
          showLoader={showLoader}
          testID={testIds.SUBMIT_CTA}
          onPress={confirm}
        >
          {texts.confirm_cta}
        </ZUIButton>
      </View>
    </>
  );
}

/** Options swing too widely for such a warning. */
function isLimitFarOff({ security, values }: ReviewedOrder) {
  if (security.securityType === SecurityTypeEnum.BASKET || security.assetClass === DERIVATIVE)
    return false;
  const market = toDecimal(security.currentPrice);
  if (!market || !hasLimitPrice(values.parsedOrderType)) return false;
  return toDecimal(values.limitPrice)?.minus(market).abs().gt(market.times(FAR_FROM_MARKET));
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { flexGrow: 1, gap: spacing.s3 },
  total: { alignItems: 'center' },
  footer: { gap: spacing.s3, paddingTop: spacing.s3 },
}));
