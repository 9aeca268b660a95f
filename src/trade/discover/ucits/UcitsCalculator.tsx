import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ParsedOrderTypeEnum } from '@/constants/money';
import { ActRoutes } from '@/constants/routes';
import { getStockId } from '@/constants/security';
import { CheckCircle } from '@/forms-charts/icons/CheckCircle';
import { formatNumberWithCommas, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { selectUcitsData } from '@/store/trade-account/selectors';
import type { UcitsFund } from '@/store/trade-account/slice';
import {
  DEFAULT_SLIDER_INDEX,
  UCITS_DURATION,
  UCITS_SLIDER_VALUES,
} from '@/trade/security/chart/constants';
import { ucitsCalculatorTestIDs as ids } from '@/trade/security/testIds';
import { ZUISlider } from '@/ui/controls/ZUISlider';
import { Announced } from '@/ui/feedback/Announced';
import { InfoModal } from '@/ui/modals/InfoModal';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ViewAllCta } from '@/ui/press/ViewAllCta';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { useSplit } from '@/ui/surfaces/useSplit';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { calcutateValues } from './calcutateValues';
import { UcitsReturnsSection } from './UcitsReturnsSection';
import { UcitsSliderThumb } from './UcitsSliderThumb';

interface UcitsCalculatorProps {
  onDropDownPress?: () => void;
  onSelection?: (fund: UcitsFund) => void;
  onInvestNowClick?: (ticker: string) => void;
  /** Left out where all the funds stand beside it. */
  onViewAllClick?: () => void;
  style?: StyleProp<ViewStyle>;
}

const hasFigures = (fund: UcitsFund) => Boolean(fund.dividendYield) && fund.taxCharged != null;

/** How much less tax a fund from Europe pays on its dividends than one from America. */
export function UcitsCalculator({
  onDropDownPress,
  onSelection,
  onInvestNowClick,
  onViewAllClick,
  style,
}: UcitsCalculatorProps) {
  const styles = useStyles();
  const split = useSplit();
  const navigation = useAppNavigation();
  const texts = useActTranslations().ucits_screen.calculator;
  const funds = useAppSelector(selectUcitsData);
  const [chosen, setChosen] = useState<UcitsFund>();
  const [stop, setStop] = useState<number>(DEFAULT_SLIDER_INDEX);
  const [isExplaining, setExplaining] = useState(false);
  const fund = chosen ?? funds?.find(hasFigures) ?? funds?.[0];
  if (!fund) return null;

  const prefix = getCurrencySymbol(fund.currencyTradedIn);
  const amount = UCITS_SLIDER_VALUES[stop] ?? 0;
  const amountText = prefix + formatNumberWithCommas(amount);
  const values = calcutateValues(amount, fund.taxCharged, fund.dividendYield, prefix);
  const select = (selected: UcitsFund) => {
    setChosen(selected);
    onSelection?.(selected);
  };
  const navigateToTradeExecution = () => {
    navigation.navigate(ActRoutes.STOCK_DETAILS, {
      securityId: getStockId(fund.ticker, fund.country),
      orderTypeForTradeExecution: ParsedOrderTypeEnum.MARKET_VALUE,
      redirectToTradeExecution: true,
    });
    onInvestNowClick?.(fund.ticker);
  };

  return (
    <View testID={ids.CONTAINER} style={[styles.card, style]}>
      <View style={styles.row}>
        <ZUITextView role="heading" variant="Sub2-Semi" style={styles.wide}>
          {texts.title}
        </ZUITextView>
        <ToolTipButton aria-label={texts.info_caption} onPress={() => setExplaining(true)} />
      </View>
      <ZUITextView color="B03">
        <Interpolate
          str={texts.description}
          values={{ amount: amountText, years: UCITS_DURATION }}
          components={{ Amount: <ZUITextView variant="Sub3-Semi" testID={ids.INVESTED_AMOUNT} /> }}
        />
      </ZUITextView>
      <ZUISlider
        aria-label={texts.amount_label}
        aria-valuetext={amountText}
        min={0}
        max={UCITS_SLIDER_VALUES.length - 1}
        stepSize={1}
        value={stop}
        trackStyle={styles.track}
        renderSlider={(thumb) => <UcitsSliderThumb {...thumb} />}
        onValueChange={setStop}
      />
      <UcitsReturnsSection
        values={values}
        selectedTicker={fund}
        onSelection={select}
        onDropDownPress={onDropDownPress}
      />
      {fund.dividendYield === 0 && (
        <ZUITextView variant="Caption1-Reg" color="B03">
          {texts.no_dividends_text}
        </ZUITextView>
      )}
      <Announced onlyChanges>
        <View testID={ids.TAX_SAVED} style={[styles.row, styles.saved]}>
          <ZUIIcon source={CheckCircle} size={16} color="GR02" />
          <View style={split.row}>
            <ZUITextView color="GR02" style={split.start}>
              {texts.tax_saved_label}
            </ZUITextView>
            <ZUITextView
              variant="Sub2-Semi"
              color="GR02"
              numberOfLines={1}
              adjustsFontSizeToFit
              style={styles.figure}
            >
              {values.taxSaved}
            </ZUITextView>
          </View>
        </View>
      </Announced>
      <View>
        <ZUIButton testID={ids.INVEST_NOW_CTA} onPress={navigateToTradeExecution}>
          {texts.invest_now_cta}
        </ZUIButton>
        {onViewAllClick && <ViewAllCta testID={ids.VIEW_ALL_CTA} onPress={onViewAllClick} />}
      </View>
      <InfoModal
        isVisible={isExplaining}
        caption={texts.info_caption}
        description={texts.info_description}
        onDismiss={() => setExplaining(false)}
      />
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, fonts, radius, spacing }) => ({
  card: {
    ...card,
    gap: spacing.s3,
    padding: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  wide: { flex: 1 },
  track: { height: 8, borderRadius: 4 },
  saved: { padding: spacing.s3, borderRadius: radius.s, backgroundColor: colors.GR01 },
  figure: { ...fonts.figures, maxWidth: '100%' },
}));
