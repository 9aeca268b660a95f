import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ParsedOrderTypeEnum } from '@/constants/money';
import { DERIVATIVE } from '@/constants/trade';
import { WarningCircle } from '@/forms-charts/icons/WarningCircle';
import { renderPriceValue, renderQuantity } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { fetchHoldings } from '@/store/trade-account/holdingsThunks';
import { selectHoldingsDictionary, selectIsHoldingsLoaded } from '@/store/trade-account/selectors';
import { BuyingPowerSection } from '@/trade/orders/entry/form/BuyingPowerSection';
import { useBuyingPower } from '@/trade/orders/entry/form/useBuyingPower';
import { getConversionLines } from '@/trade/orders/entry/review/conversionLines';
import { SubText } from '@/trade/orders/entry/review/SubText';
import { type DerivativeHolding, getUnderlyingId } from '@/trade/orders/options/contract/position';
import { Announced } from '@/ui/feedback/Announced';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { SlideButton } from '@/ui/press/SlideButton';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { product, toDecimal } from '@/utils/decimal';

import { AvailableToSell } from './AvailableToSell';
import { ContractHeader } from './ContractHeader';
import { useExercise } from './useExercise';

/** A call draws on cash, a put on shares. */
const BY_TYPE = {
  CALL: {
    showBuyingPower: true,
    showAvailableToSell: false,
    description: 'call_description',
    total: 'pay_text',
  },
  PUT: {
    showBuyingPower: false,
    showAvailableToSell: true,
    description: 'put_description',
    total: 'receive_text',
  },
} as const;

export function ExerciseContractContainer({ contract }: { contract: DerivativeHolding }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { exercise_derivative_screen: texts, contract_details_screen } = useActTranslations();
  const { currency, country, sellableUnits, optionSecurityMeta: meta } = contract;
  const { showBuyingPower, showAvailableToSell, description, total } = BY_TYPE[meta.type];

  useStoreLoad(fetchHoldings());
  const areHoldingsKnown = useAppSelector(selectIsHoldingsLoaded);
  const holding = useAppSelector(
    (state) => selectHoldingsDictionary(state)[getUnderlyingId(contract)],
  );
  const power = useBuyingPower(country, currency);
  const { estimate, exercise, isSubmitting } = useExercise(contract, holding);

  const shares = product(sellableUnits, meta.multiplier);
  // The price is agreed, so no cash is kept back for its moving.
  const cash = toDecimal(
    power?.buyingPowerByOrderType?.[ParsedOrderTypeEnum.LIMIT] ?? power?.buyingPower,
  );
  const obstacle =
    (sellableUnits <= 0 && texts.nothing_to_exercise_text) ||
    (showBuyingPower &&
      cash?.lt(product(shares, meta.strikePrice)) &&
      texts.not_enough_cash_text) ||
    (showAvailableToSell &&
      areHoldingsKnown &&
      shares.gt(holding?.sellableUnits ?? 0) &&
      texts.not_enough_shares_text);
  const write = (amount: number | string | undefined) =>
    renderPriceValue(amount, currency, country) || '-';

  return (
    <>
      <ContractHeader
        contract={contract}
        tag={texts.tag_text}
        onBackPress={() => navigation.goBack()}
      />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.top}>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {texts.contracts_text}
          </ZUITextView>
          <ZUITextView variant="Price1-Reg" style={styles.figure}>
            {renderQuantity(sellableUnits)}
          </ZUITextView>
          <ZUITextView variant="Body2-Reg" color="B02" style={styles.centred}>
            {interpolate(texts[description], {
              shares: renderQuantity(shares),
              ticker: meta.underlyingTicker,
              price: write(meta.strikePrice),
            })}
          </ZUITextView>
        </View>
        {estimate.hasFailed ? (
          <LoadFailed compact message={texts.estimate_error_text} onRetry={estimate.retry} />
        ) : (
          <SummaryRows
            rows={[
              { label: contract_details_screen.strike_price_text, value: write(meta.strikePrice) },
              { label: texts.fee_text, value: write(estimate.data?.platformFees) },
              {
                label: texts[total],
                value: write(estimate.data?.estimatedTxnValue),
                note: getConversionLines(estimate.data, currency).map((line) => (
                  <SubText key={line}>{line}</SubText>
                )),
              },
            ]}
          />
        )}
        <ZUIBanner showInfoIcon textVariant="Caption1-Reg" text={texts.final_text} />
      </ScrollView>
      <View style={[styles.foot, { marginBottom: bottom }]}>
        {obstacle && (
          <Announced>
            <View style={styles.obstacle}>
              <ZUIIcon source={WarningCircle} size={16} color="R02" />
              <ZUITextView variant="Caption1-Reg" color="R02" style={styles.obstacleText}>
                {obstacle}
              </ZUITextView>
            </View>
          </Announced>
        )}
        {showBuyingPower && (
          <BuyingPowerSection
            currency={currency}
            stockCountry={country}
            assetClass={DERIVATIVE}
            orderType={ParsedOrderTypeEnum.LIMIT}
          />
        )}
        {showAvailableToSell && areHoldingsKnown && (
          <AvailableToSell units={holding?.sellableUnits} />
        )}
        <SlideButton
          label={texts.slide_cta}
          disabled={Boolean(obstacle) || !estimate.data}
          showLoader={isSubmitting}
          onSlideComplete={exercise}
        />
      </View>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  content: { gap: spacing.s4, padding: spacing.s6 },
  top: { alignItems: 'center', gap: spacing.s1, paddingBottom: spacing.s4 },
  figure: { fontSize: 56, lineHeight: 60 },
  centred: { textAlign: 'center' },
  foot: { gap: spacing.s2, paddingHorizontal: spacing.s6, paddingVertical: spacing.s4 },
  obstacle: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  obstacleText: { flex: 1 },
}));
