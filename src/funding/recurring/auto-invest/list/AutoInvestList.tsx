import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { Routes } from '@/constants/routes';
import { autoInvestListTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { useMandateBanks } from '@/funding/recurring/egiro/funding/useMandateBanks';
import { useAllPortfolios } from '@/funding/recurring/instructions/useAllPortfolios';
import {
  getActiveRecurringTransferList,
  getPrtfStandingInstructionList,
} from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AUTO_INVEST_LIST_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import { getStandingInstructionDetails } from '@/store/account/standingInstructions';
import { useAppSelector } from '@/store/hooks';
import { getPortfolio } from '@/store/portfolio/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelButton } from '@/ui/press/ZelButton';
import { AutoInvestCard } from '@/ui/surfaces/AutoInvestCard';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';

import { EmptyList } from './EmptyList';
import { type Filter, FilterRow } from './FilterRow';
import { InstructionCard } from './InstructionCard';

/** The customer's auto-investments; at first those of the portfolio that it was opened from. */
export function AutoInvestList() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { portfolioId, fromEditScreen } = useParams(Routes.AUTO_INVEST_LIST);
  const texts = useTranslations().brand_refresh.auto_invest_screen;
  const all = useAppSelector(getActiveRecurringTransferList);
  const ofPortfolio = useAppSelector((state) =>
    getPrtfStandingInstructionList(state, portfolioId ?? ''),
  );
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  const { isLoading, hasFailed, retry } = useStoreLoad(getStandingInstructionDetails(), {
    refreshOnFocus: true,
  });
  // The names of the portfolios and banks that take part
  const portfolios = useAllPortfolios();
  useMandateBanks();
  const [chosen, setChosen] = useState<Filter>();
  useEffect(() => {
    endTransaction(SENTRY_TRANSACTIONS.WEALTH_STANDING_INSTRUCTIONS);
    logAnalytics(AUTO_INVEST_LIST_EVENTS.screenLoad);
  }, []);

  // What was changed may belong to another portfolio now.
  const preset = ofPortfolio.length > 0 && !fromEditScreen ? 'portfolio' : 'all';
  const filter = chosen === 'portfolio' && !portfolio ? 'all' : (chosen ?? preset);
  const shown = {
    all,
    portfolio: ofPortfolio,
    active: all.filter(({ status }) => status.label === 'ACTIVE'),
    paused: all.filter(({ status }) => status.label === 'PAUSED'),
  }[filter];

  const setUp = () => navigate(Routes.AUTO_INVEST, { portfolioId: portfolio?.id });
  const addNew = () => {
    logAnalytics(AUTO_INVEST_LIST_EVENTS.addNewClick('all_auto_investments'));
    setUp();
  };
  const openIntro = () => navigate(Routes.AUTO_INVEST_INTRO, { portfolioId: portfolio?.id });

  const list = () => {
    if (all.length === 0 && hasFailed) return <LoadFailed onRetry={retry} />;
    if (portfolios.hasFailed) return <LoadFailed onRetry={portfolios.retry} />;
    if (!portfolios.isFetched || (all.length === 0 && isLoading)) return <Loader />;
    if (all.length === 0) return <EmptyList onHelpPress={openIntro} onSetUpPress={setUp} />;
    const { from_text, to_text, no_match_text, add_new_cta } = texts.list_section;
    const isSource = ofPortfolio.some(
      ({ fromPortfolio }) => String(fromPortfolio.id) === String(portfolioId),
    );
    const portfolioText = interpolate(isSource ? from_text : to_text, { name: portfolio?.name });
    return (
      <>
        <ScrollView contentContainerStyle={styles.body} testID={ids.LIST}>
          <AutoInvestCard
            auto_invest_for_success_text={texts.entry_screen.main_text}
            auto_invest_description_text={texts.entry_screen.description}
            upcomingOrderCount={0}
            onCardPress={openIntro}
          />
          <FilterRow
            selected={filter}
            portfolioText={portfolio && ofPortfolio.length > 0 ? portfolioText : undefined}
            onSelect={setChosen}
          />
          {shown.map((instruction) => (
            <InstructionCard
              key={instruction.id}
              instruction={instruction}
              onPress={() =>
                navigate(Routes.AUTO_INVEST_DETAILS, { instructionId: instruction.id, portfolioId })
              }
            />
          ))}
          {shown.length === 0 && (
            <TextView color="materialOnSurfaceVariant" style={styles.nothing}>
              {no_match_text}
            </TextView>
          )}
        </ScrollView>
        <ActionBar>
          <ZelButton
            size="large"
            containerStyle={styles.action}
            testID={ids.ADD_NEW_CTA}
            onPress={addNew}
          >
            {add_new_cta}
          </ZelButton>
        </ActionBar>
      </>
    );
  };
  return (
    <View style={styles.screen} testID={ids.CONTAINER}>
      <Screen title={texts.screen_name} style={styles.page}>
        {list()}
      </Screen>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  screen: { flex: 1 },
  page: { backgroundColor: colors.materialContainerLow },
  body: { gap: spacing.s3, padding: spacing.s4 },
  nothing: { paddingVertical: spacing.s10, textAlign: 'center' },
  action: { flex: 1 },
}));
