import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { BasketReturnPeriod } from '@/trade/baskets-stories/baskets/details/BasketPastReturn';
import { DIY_BUNDLES_COMPOSITION_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { getTotal, STOCK_COUNTS } from '@/trade/baskets-stories/bundles/bundleRules';
import { showBundleError } from '@/trade/baskets-stories/bundles/showBundleError';
import { MAX_BUNDLE_STOCK_COUNT } from '@/trade/baskets-stories/store/bundleLimits';
import { getBundleName, getSecuritiesData } from '@/trade/baskets-stories/store/bundlesSelectors';
import {
  moveBundleStockToSelectedStocks,
  setBundleName,
  setHasEditedData,
} from '@/trade/baskets-stories/store/bundlesSlice';
import { getAvgDividendYield } from '@/trade/baskets-stories/store/bundleStats';
import { Announced } from '@/ui/feedback/Announced';
import { ZelTextInput } from '@/ui/fields/ZelTextInput';
import { InfoModal } from '@/ui/modals/InfoModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZelButton } from '@/ui/press/ZelButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { AssetAllocationRowWrapper } from './AssetAllocationRowWrapper';
import { CompositionPastReturns, FIRST_SEGMENT } from './CompositionPastReturns';

const PERIODS = Object.values(BasketReturnPeriod);
const LONGEST_NAME = 40;

/** What the mix would have brought, its stocks with their percentages, and its name. */
export function CompositionForm() {
  const styles = useStyles();
  const split = useSplit();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { bundle_composition_screen: texts, smart_basket_details_screen } = useActTranslations();
  const { period_text } = smart_basket_details_screen.past_returns;
  const securities = useAppSelector(getSecuritiesData);
  const name = useAppSelector(getBundleName);
  const [years, setYears] = useState(PERIODS[FIRST_SEGMENT]);
  const [isExplaining, setExplaining] = useState(false);
  const assets = Object.values(securities);
  const { returns, dividendYield } = getAvgDividendYield(assets);
  const total = getTotal(assets.map(({ percentage }) => percentage));

  const onAddMore = () => {
    logAnalytics(DIY_BUNDLES_COMPOSITION_EVENTS.addMoreClick());
    if (assets.length >= MAX_BUNDLE_STOCK_COUNT)
      return showBundleError(interpolate(texts.max_stocks_error_text, STOCK_COUNTS), 'composition');
    dispatch(moveBundleStockToSelectedStocks());
    // On top, also of the search that the bundle began with: the way back from it leads here.
    navigation.push(ActRoutes.BUNDLE_STOCK_SEARCH, { addMore: true });
  };
  const rename = (text: string) => {
    dispatch(setBundleName(text));
    dispatch(setHasEditedData(true));
  };

  return (
    <KeyboardHandledScrollView contentContainerStyle={styles.form}>
      <View style={styles.row}>
        <TextView role="heading" variant="Body-Bolder-Lg">
          {texts.past_returns_title}
        </TextView>
        <ToolTipButton
          icon={HelpFilled}
          aria-label={texts.help_cta}
          onPress={() => setExplaining(true)}
        />
      </View>
      <CompositionPastReturns
        segments={PERIODS.map((period) => ({
          key: String(period),
          label: interpolate(period_text, { years: period }),
        }))}
        aggregatedReturn={returns.find((one) => one.investmentPeriodInYears === years)?.value}
        aggregatedDividend={dividendYield}
        onReturnSegmentSelect={(index) => setYears(PERIODS[index])}
      />
      <ZUIDivider color="materialOutlineVariant" />
      <View style={styles.row}>
        <TextView role="heading" variant="Body-Bolder-Lg" style={split.start}>
          {texts.composition_text}
        </TextView>
        <ZelButton
          type="primary"
          variant="secondary"
          size="small"
          leftIcon={PlusHeavy}
          onPress={onAddMore}
        >
          {texts.add_stocks_cta}
        </ZelButton>
      </View>
      {Object.keys(securities).map((stockId) => (
        <AssetAllocationRowWrapper key={stockId} stockId={stockId} selectedReturnDuration={years} />
      ))}
      <Announced onlyChanges>
        <View style={[styles.row, styles.total]}>
          <TextView variant="Body-Bolder-Md" style={split.start}>
            {interpolate(texts.total_text, { percentage: total })}
          </TextView>
          {total !== 100 && (
            <TextView variant="Body-Regular-Sm" color="systemCriticalCritical">
              {interpolate(total < 100 ? texts.left_text : texts.over_text, {
                percentage: Math.abs(100 - total),
              })}
            </TextView>
          )}
        </View>
      </Announced>
      <ZelTextInput
        label={texts.name_label}
        placeholder={texts.name_placeholder}
        value={name}
        maxLength={LONGEST_NAME}
        returnKeyType="done"
        onChange={rename}
      />
      <InfoModal
        isVisible={isExplaining}
        caption={texts.past_returns_title}
        description={texts.help_text}
        onDismiss={() => setExplaining(false)}
      />
    </KeyboardHandledScrollView>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  form: { gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s8 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  total: {
    marginBottom: spacing.s2,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.neutralContainer,
  },
}));
