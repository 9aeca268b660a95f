import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useActTranslations, useLocale } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_HEADER_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAppSelector } from '@/store/hooks';
import { selectTopCardData } from '@/store/trade-account/selectors';
import type { NavPoint } from '@/store/trade-account/slice';
import { PortfolioValue } from '@/trade/holdings-watch/PortfolioValue';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { surfaces } from '@/ui/theme/tokens';
import { darkTheme, makeStyles, ThemeProvider } from '@/ui/theme/useTheme';

import { BuyingPower } from './BuyingPower';
import { PortfolioGraph } from './PortfolioGraph';
import { Sparkline } from './Sparkline';
import { testIds } from './testIds';
import { useOverview } from './useOverview';

const { from, to } = surfaces.brandGradient;
const NO_HISTORY: readonly NavPoint[] = [];

interface PortfolioCardProps {
  currency: string;
  onCashPress: () => void;
}

/** The account at a glance. */
export function PortfolioCard({ currency, onCashPress }: PortfolioCardProps) {
  const styles = useStyles();
  const texts = useActTranslations().home_screen;
  const history = useAppSelector(selectTopCardData)?.historicalNavs ?? NO_HISTORY;
  const { isNew, handleOverviewPress } = useOverview();
  const [isGraphOpen, setGraphOpen] = useState(false);
  const [day, setDay] = useState<NavPoint>();
  const hasSparkline = !isGraphOpen && history.length > 1;
  const toggleGraph = () => {
    logAnalytics(
      isGraphOpen ? HOME_HEADER_EVENTS.collapseClick() : HOME_HEADER_EVENTS.expandClick(currency),
    );
    setGraphOpen(!isGraphOpen);
    setDay(undefined);
  };
  return (
    <ThemeProvider theme={darkTheme}>
      <LinearGradient
        colors={[from, to]}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.card}
      >
        <View style={[styles.content, hasSparkline && styles.overSparkline]}>
          {hasSparkline && (
            <View style={styles.picture}>
              <Sparkline history={history} />
            </View>
          )}
          <View style={styles.row}>
            <ZUITextView variant="Caption1-Reg">{texts.portfolio_value_text}</ZUITextView>
            <CurrencyChip currency={currency} />
            <View style={styles.chevron}>
              <ZUIIconButton
                icon={CaretRight}
                iconColor="B01"
                size={16}
                hitSlop={14}
                aria-label={texts.overview_cta}
                testID={testIds.CHEVRON_CTA}
                onPress={handleOverviewPress}
              />
              {isNew && <View style={styles.dot} />}
            </View>
          </View>
          <AnimatedRipple
            role="button"
            aria-label={undefined}
            showRipple={false}
            style={styles.value}
            onPress={handleOverviewPress}
          >
            <PortfolioValue currency={currency} day={day} />
          </AnimatedRipple>
          {isGraphOpen && <PortfolioGraph history={history} onDaySelected={setDay} />}
          {history.length > 1 && (
            <ZUIIconButton
              icon={isGraphOpen ? CaretUp : CaretDown}
              iconColor="B01"
              size={16}
              hitSlop={14}
              throttleTime={0}
              aria-label={isGraphOpen ? texts.hide_graph_cta : texts.show_graph_cta}
              aria-expanded={isGraphOpen}
              style={[styles.toggle, hasSparkline && styles.raisedToggle]}
              onPress={toggleGraph}
            />
          )}
        </View>
        <BuyingPower currency={currency} onCashPress={onCashPress} />
      </LinearGradient>
    </ThemeProvider>
  );
}

/** The currency that the account is counted in. Where there is a choice, it leads there. */
function CurrencyChip({ currency }: { currency: string }) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const { reportingCurrencies = [], strings } = useLocale();
  const hasChoice = reportingCurrencies.length > 1;
  return (
    <AnimatedRipple
      role="button"
      aria-label={`${strings.brand_refresh.reporting_currency_screen.screen_caption}: ${currency}`}
      testID={testIds.PORTFOLIO_CURRENCY}
      style={styles.chip}
      onPress={hasChoice ? () => navigation.navigate(Routes.REPORTING_CURRENCY) : undefined}
    >
      <ZUITextView variant="Caption2-Semi">{currency}</ZUITextView>
      {hasChoice && <ZUIIcon source={CaretDown} size={8} color="B01" />}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    borderRadius: radius.m,
    overflow: 'hidden',
  },
  content: { padding: spacing.s4 },
  overSparkline: { paddingBottom: spacing.s9 },
  picture: { position: 'absolute', left: 0, right: 0, bottom: spacing.s1, height: spacing.s6 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  chevron: { marginLeft: 'auto' },
  value: { alignSelf: 'flex-start', maxWidth: '100%' },
  dot: {
    position: 'absolute',
    top: -spacing.s1,
    right: -spacing.s1,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: colors.secondaryOutline,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s1,
    paddingHorizontal: spacing.s2,
    paddingVertical: 2,
    borderRadius: radius.s,
    // A fifth
    backgroundColor: `${colors.etcWhiteFixed}33`,
  },
  toggle: { position: 'absolute', right: spacing.s4, bottom: spacing.s4 },
  raisedToggle: { bottom: spacing.s10 },
}));
