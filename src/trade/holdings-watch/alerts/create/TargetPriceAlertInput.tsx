import { memo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { AlertType, CRYPTO } from '@/constants/trade';
import { NumpadContextProvider } from '@/forms-charts/keypad/NumpadContext';
import { NumpadWrapper } from '@/forms-charts/keypad/NumpadWrapper';
import { renderTickerPrice } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { AlertPopup } from '@/trade/holdings-watch/alerts/AlertPopup';
import type { TradableSecurity } from '@/trade/security/store/records';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

import { AlertKindChoice } from './AlertKindChoice';
import { AverageCostFields } from './AverageCostFields';
import { MarketPriceFields, type MarketTarget } from './MarketPriceFields';
import type { CreatePriceAlertParams } from './routeParams';
import { getAmountError, getPercentageFromValue, getPriceDpCount } from './targetRules';
import { testIDs } from './testIds';
import { tpaInputAnalytics } from './tpaInputAnalytics';
import { useSaveAlert } from './useSaveAlert';

interface PriceAlertInputProps extends Omit<CreatePriceAlertParams, 'stockId'> {
  security: TradableSecurity;
  currentPrice: number;
  /** Only of a security that the customer holds. */
  averageCost?: number;
  onViewAlerts: (event: AnalyticsEventTuple) => void;
}

export const PriceAlertInput = memo(function PriceAlertInput({
  security,
  currentPrice,
  averageCost,
  isEditFlow,
  alertData,
  onViewAlerts,
}: PriceAlertInputProps) {
  const navigation = useAppNavigation();
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  const { price_alert_input_modal: texts, general } = useActTranslations();
  const { name, country } = security;
  const { targetPriceValue, sourceScreen } = alertData;
  const { save, isSaving, cap, closeCap } = useSaveAlert(
    isEditFlow ? alertData.alertId : undefined,
  );

  const [kind, setKind] = useState(alertData.alertType);
  const [costPercentage, setCostPercentage] = useState(targetPriceValue ?? '0');
  const [start] = useState<MarketTarget>(() => ({
    amount: targetPriceValue ?? renderTickerPrice(currentPrice, country),
    percentage: getPercentageFromValue(targetPriceValue, currentPrice),
  }));
  const [target, setTarget] = useState(start);

  const isFromCost = kind === AlertType.AVERAGE_COST;
  const priceDpCount = getPriceDpCount(security.assetClass === CRYPTO, country);
  const error = getAmountError(target.amount, texts, priceDpCount);
  // The price that a new form opened on is no target either, also when the market has moved on.
  const isCurrentPrice =
    Number(target.amount) === currentPrice || (!isEditFlow && target === start);
  const canSubmit = isFromCost ? costPercentage !== '0' : !error && !isCurrentPrice;

  const onEdited = () => {
    logAnalytics(tpaInputAnalytics.alertEditedModal());
    navigation.navigate(ActRoutes.TARGET_PRICE_ALERT, { showEditSuccess: name });
  };
  const onCreated = () => {
    logAnalytics(
      tpaInputAnalytics.alertCreatedModal(
        isFromCost ? costPercentage : (target.percentage ?? ''),
        averageCost === undefined ? 'market_price' : 'market_price,average_cost',
        isFromCost ? 'average_cost' : 'market_price',
      ),
    );
    navigation.replace(ActRoutes.CREATE_PRICE_SUCCESS, { name, sourceScreen });
  };
  const createAlert = () => {
    if (!canSubmit) return;
    const price = target.amount.replace(/^\./, '0.').replace(/\.$/, '');
    save(
      { alertType: kind, ticker: alertData.ticker, value: isFromCost ? costPercentage : price },
      isEditFlow ? onEdited : onCreated,
    );
  };

  return (
    <NumpadContextProvider>
      <ScrollView testID={testIDs.MODAL} contentContainerStyle={styles.form}>
        {/* The service can't change the kind of an alert. */}
        {!isEditFlow && averageCost !== undefined && (
          <AlertKindChoice kind={kind} onChange={setKind} />
        )}
        <View style={[styles.fields, !isFromCost && styles.centred]}>
          {isFromCost ? (
            <AverageCostFields
              percentage={costPercentage}
              averageCost={averageCost ?? 0}
              security={security}
              onChange={setCostPercentage}
            />
          ) : (
            <MarketPriceFields
              target={target}
              error={error}
              security={security}
              currentPrice={currentPrice}
              priceDpCount={priceDpCount}
              onChange={setTarget}
              onSubmit={createAlert}
            />
          )}
        </View>
        <ZUITextButton
          testID={testIDs.VIEW_ALERTS_TEXT}
          containerStyle={styles.link}
          onPress={() => onViewAlerts(tpaInputAnalytics.existingAlertsClick())}
        >
          {texts.view_alerts_text}
        </ZUITextButton>
      </ScrollView>
      <View style={[styles.foot, { paddingBottom: bottom }]}>
        {!isFromCost && <NumpadWrapper />}
        <View style={styles.submit}>
          <ZUIButton
            uppercase
            disabled={!canSubmit}
            showLoader={isSaving}
            throttleTime={1000}
            onPress={createAlert}
          >
            {isEditFlow ? texts.edit_alert_cta : texts.set_alert_cta}
          </ZUIButton>
        </View>
      </View>
      <AlertPopup
        isVisible={cap.isVisible}
        caption={texts.cap_caption}
        text={cap.message}
        primaryCtaText={texts.review_alerts_cta}
        secondaryCtaText={general.cancel_cta}
        primaryCtaAction={() => {
          closeCap();
          onViewAlerts(tpaInputAnalytics.maxAlertsModalReview());
        }}
        secondaryCtaAction={() => {
          closeCap();
          logAnalytics(tpaInputAnalytics.maxAlertsModalCancel());
        }}
      />
    </NumpadContextProvider>
  );
});

const useStyles = makeStyles(({ colors, spacing }) => ({
  form: { flexGrow: 1, paddingHorizontal: spacing.s6, paddingBottom: spacing.s4 },
  fields: { flexGrow: 1, gap: spacing.s3, paddingVertical: spacing.s2 },
  centred: { justifyContent: 'center' },
  link: { alignSelf: 'center' },
  foot: {
    borderTopWidth: 1,
    borderTopColor: colors.materialOutlineVariant,
    backgroundColor: colors.G01,
  },
  submit: { paddingHorizontal: spacing.s6, paddingVertical: spacing.s3 },
}));
