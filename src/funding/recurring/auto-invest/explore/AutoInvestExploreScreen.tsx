import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { AutoInvestWhy } from '@/funding/recurring/auto-invest/intro/AutoInvestWhy';
import { BoxWrapper } from '@/funding/recurring/auto-invest/intro/BoxWrapper';
import { autoInvestExploreTestIDs as ids } from '@/funding/recurring/auto-invest/testIds';
import { getCalculatorChoices } from '@/funding/recurring/store/standingInstructionsSelectors';
import {
  setCalculatorSelectedLumpSum,
  setCalculatorSelectedMonthly,
  setCalculatorSelectedPortfolio,
  setCalculatorSelectedYear,
} from '@/funding/recurring/store/standingInstructionsSlice';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import {
  AUTO_INVEST_INTRO_EVENTS,
  AUTO_INVEST_PROJECTIONS_EVENTS,
} from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { SegmentControl } from '@/ui/controls/SegmentControl';
import { ZelButton } from '@/ui/press/ZelButton';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';
import { PortfolioDataGate } from '@/wealth/information/popup/shared/PortfolioDataGate';

import { AmountSlider } from './AmountSlider';
import { ProjectionCard } from './ProjectionCard';

const HORIZONS = [5, 10, 20, 30];
const KINDS = ['defensive', 'balanced', 'growth'] as const;
const START = { years: 10, kind: 'balanced', lumpSum: 1000, monthly: 500 };

/** Shows what regular investing could grow to. */
export function AutoInvestExploreScreen() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { portfolioId } = useParams(Routes.AUTO_INVEST_EXPLORE);
  const { strings, countryConstants } = useLocale();
  const { explore_title, explore_section, why_section, setup_auto_now_text } =
    strings.brand_refresh.auto_invest_screen;
  const chosen = useAppSelector(getCalculatorChoices);
  useEffect(() => logAnalytics(AUTO_INVEST_PROJECTIONS_EVENTS.screenLoad), []);

  const years = chosen.calculatorSelectedYear ?? START.years;
  const lumpSum = chosen.calculatorSelectedLumpSum ?? START.lumpSum;
  const monthly = chosen.calculatorSelectedMonthly ?? START.monthly;
  const kind = chosen.calculatorSelectedPortfolio ?? START.kind;
  const { CORE_DEFENSIVE, CORE_BALANCED, CORE_GROWTH } = countryConstants.PORTFOLIOS;
  const types = { defensive: CORE_DEFENSIVE, balanced: CORE_BALANCED, growth: CORE_GROWTH };
  const type = KINDS.find((one) => one === kind) ?? 'balanced';

  const setUp = () => {
    logAnalytics(AUTO_INVEST_INTRO_EVENTS.setupNowClick('auto_invest_projections'));
    navigate(Routes.AUTO_INVEST, { portfolioId });
  };
  return (
    <View style={styles.screen} testID={ids.CONTAINER}>
      <Screen title={explore_title} style={styles.paper}>
        <ScrollView contentContainerStyle={styles.page}>
          <SegmentControl
            testID={ids.YEAR_SEGMENT}
            selectedTabIndexFromProps={HORIZONS.indexOf(years)}
            segments={HORIZONS.map((one) => ({
              key: String(one),
              label: interpolate(explore_section.years_text, { years: one }),
            }))}
            onSelect={(index) => dispatch(setCalculatorSelectedYear(HORIZONS[index] ?? null))}
          />
          <AmountSlider
            label={explore_section.lump_sum_label}
            value={lumpSum}
            onChange={(amount) => dispatch(setCalculatorSelectedLumpSum(amount))}
          />
          <AmountSlider
            label={explore_section.monthly_label}
            value={monthly}
            onChange={(amount) => dispatch(setCalculatorSelectedMonthly(amount))}
          />
          <SegmentControl
            testID={ids.PORTFOLIO_SEGMENT}
            selectedTabIndexFromProps={KINDS.indexOf(type)}
            segments={KINDS.map((key) => ({ key, label: explore_section.portfolios[key] }))}
            onSelect={(index) => dispatch(setCalculatorSelectedPortfolio(KINDS[index] ?? null))}
          />
          <PortfolioDataGate compact type={types[type]}>
            <ProjectionCard type={types[type]} years={years} lumpSum={lumpSum} monthly={monthly} />
          </PortfolioDataGate>
          <BoxWrapper style={styles.why}>
            <AutoInvestWhy title={why_section.title_text} usp={why_section.usps} />
          </BoxWrapper>
        </ScrollView>
        <ActionBar>
          <ZelButton
            size="large"
            containerStyle={styles.action}
            testID={ids.CTA_BUTTON}
            onPress={setUp}
          >
            {setup_auto_now_text}
          </ZelButton>
        </ActionBar>
      </Screen>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1 },
  paper: { backgroundColor: colors.materialContainerLow },
  page: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  why: { paddingTop: spacing.s2 },
  action: { flex: 1 },
}));
