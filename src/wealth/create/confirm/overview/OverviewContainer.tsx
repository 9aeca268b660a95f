/*
 * Shows the form for a portfolio's name and first deposit, with the term and its rate if there is
 * one. `flowType` decides what the button does: as an onboarding step it updates the first
 * portfolio in the store and saves the step, otherwise it creates a portfolio and leads on to
 * funding. Both ways send the same `choices`, built from the local state on each render. Once the
 * portfolio is created, the fields are locked.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { getPortfolioNameAndIconByType } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { step } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { OnboardingRoutes, Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { captureException } from '@/services/crashReporting';
import { useFeatureToggle } from '@/services/features/useFeatureToggle';
import { useOpenPlan } from '@/shared/funding/useOpenPlan';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getFirstPortfolio } from '@/store/portfolio/selectors';
import { updatePortfolioInfo } from '@/store/portfolio/thunks';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { AppImage } from '@/ui/images/AppImage';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AdvisorCard } from '@/wealth/create/confirm/AdvisorCard';
import { AmountField } from '@/wealth/create/confirm/AmountField';
import { Disclaimer } from '@/wealth/create/confirm/Disclaimer';
import { GUARANTEED_OVERVIEW_EVENTS as EVENTS } from '@/wealth/create/confirm/events';
import { FormPage } from '@/wealth/create/confirm/FormPage';
import { effectiveName, NameField } from '@/wealth/create/confirm/NameField';
import { SubmitBar } from '@/wealth/create/confirm/SubmitBar';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';
import { useCreatePortfolio } from '@/wealth/create/confirm/useCreatePortfolio';
import { useDepositCurrency } from '@/wealth/create/confirm/useDepositCurrency';
import { useHandOver } from '@/wealth/create/confirm/useHandOver';

import { LockInInfoCard } from './LockInInfoCard';
import { logOverviewDone } from './logOverviewDone';
import type { OverviewProps } from './OverviewProps';
import { overviewTestIDs } from './testIds';
import { useOverviewStep } from './useOverviewStep';

const previousScreen = OnboardingRoutes.PORTFOLIO_OVERVIEW;

/** Names a portfolio and plans its first deposit: the onboarding records both, the dashboard creates it with them. */
export function OverviewContainer({
  route: { params = {} },
  flowType,
  maturityPeriod,
  navigateToKYCScreen,
  testID,
}: OverviewProps) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const openPlan = useOpenPlan();
  const { isEnabled } = useFeatureToggle();
  const { confirm_portfolio_screen: texts, confirmPortfolio } = useTranslations();
  const first = useAppSelector(getFirstPortfolio);
  const { portfolio, sourceScreen } = params;
  const isStep = flowType === 'onboarding';
  // The route's portfolio wins. The store's first one fills in only during the onboarding; on the
  // dashboard it would be a different portfolio from the one about to be created.
  const shown = portfolio ?? (isStep ? first : undefined);
  const type = shown?.type ?? params.portfolioType ?? '';
  // Looked up by theme if there is one, else by type. `||` lets an empty theme fall through to the
  // type.
  const kind = useAppSelector((state) =>
    getPortfolioNameAndIconByType(state, shown?.theme || type),
  );
  // Its failure is shown only together with the term card, as the rate there is what the catalogue
  // supplies.
  const catalogue = useCatalogueEntry(type);
  const currency = useDepositCurrency(type);
  // Undefined until the customer edits the name. That keeps an untouched field apart from an
  // emptied one, and leaving an untouched field logs no change.
  const [name, setName] = useState<string>();
  // The route's deposit is just the starting value; a later change of the params doesn't reach the
  // field.
  const [amount, setAmount] = useState(portfolio?.depositOneTime ?? 0);

  const ownName = shown?.name || kind.name || '';
  const choices = {
    name: effectiveName(name, ownName),
    depositOneTime: amount,
    maturityPeriod: maturityPeriod || null,
  };

  // `saveStepWith` runs the update below side by side with saving the step, and moves on only when
  // both have succeeded.
  const { saveStepWith, isSaving } = useOverviewStep(navigateToKYCScreen, { showLoader: false });
  const updateKycDetails = () =>
    saveStepWith(async () => {
      // Reported but not thrown, so the update counts as done and the onboarding isn't stuck on
      // this page.
      if (!first) return captureException(new Error('No portfolio found for the overview'));
      // The id is that of the store's first portfolio, also when the route's portfolio is the one
      // on show. A failed update rejects and keeps the customer on the step.
      await step((done, failed) => dispatch(updatePortfolioInfo(first.id, choices, done, failed)));
    });

  const handOver = useHandOver(params);
  // The body handed to both callbacks is the one from the request, so the log doesn't depend on
  // what the fields hold by then.
  const { create, isCreating, isCreated } = useCreatePortfolio(LOADER_TAG.ONBOARDING_PROCEED, {
    onCreated: (body) => logOverviewDone(body, params),
    goOn: (portfolioId, body) => {
      // True means that the hand-over has already led the customer on, so no funding screen may
      // follow.
      if (handOver(portfolioId, body)) return;
      if (isEnabled('transferPlan')) openPlan({ sourceScreen, portfolioId });
      else navigate(Routes.ADD_FUNDS, { portfolioId, previousScreen, sourceScreen });
    },
  });
  // The choices come last and so win over the route's portfolio. With a route deposit of 100 and
  // 800 typed in, 800 is sent; without a term, `maturityPeriod` goes out as null.
  const navigateToAddFunds = () => create({ ...portfolio, type, ...choices });

  const { disclaimer_section: disclaimer, amount_input_label } = texts.overview_container;
  // One button serves both ways. It is busy while either runs, which keeps a second press from
  // sending the same thing again.
  const footer = (
    <SubmitBar
      text={isStep ? texts.next_cta : texts.add_funds_cta}
      isBusy={isSaving || isCreating}
      testID={overviewTestIDs.ADD_FUNDS_CTA}
      onPress={isStep ? updateKycDetails : navigateToAddFunds}
    />
  );
  // `isCreated` goes to the page and to both fields: what is typed after the creation would no
  // longer be part of the request.
  return (
    <FormPage isCreated={isCreated} footer={footer} testID={testID}>
      <View style={styles.head}>
        <AppImage
          source={{ uri: kind.icon }}
          testID={overviewTestIDs.PORTFOLIO_ICON}
          style={styles.icon}
        />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.title}>
          {kind.name ?? ownName}
        </ZUITextView>
      </View>
      <NameField
        label={texts.name_input_label}
        ownName={ownName}
        value={name}
        isLocked={isCreated}
        testID={overviewTestIDs.PORTFOLIO_NAME_INPUT}
        onChange={setName}
        onBlur={() => name !== undefined && logAnalytics(EVENTS.CHANGE_PORTFOLIO_NAME(type))}
      />
      <AmountField
        label={interpolate(amount_input_label, { currency })}
        amount={amount}
        isLocked={isCreated}
        testID={overviewTestIDs.INVESTMENT_AMOUNT_INPUT}
        onChange={setAmount}
        onBlur={() => logAnalytics(EVENTS.CHANGE_INVEST_AMOUNT(type))}
      />
      {maturityPeriod ? (
        <>
          <LockInInfoCard maturityPeriod={maturityPeriod} portfolioType={type} />
          {catalogue.hasFailed && <LoadFailed compact onRetry={catalogue.retry} />}
        </>
      ) : null}
      <Disclaimer
        title={disclaimer.title_text}
        description={maturityPeriod ? disclaimer.description_text : confirmPortfolio.risk_text}
      />
      <AdvisorCard portfolioType={type} testID={overviewTestIDs.ADVISORY_HELP} />
    </FormPage>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  icon: { width: 48, height: 48, borderRadius: radius.m },
  title: { flex: 1 },
}));
