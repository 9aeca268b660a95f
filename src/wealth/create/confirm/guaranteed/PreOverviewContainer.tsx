/*
 * Lets the customer pick a term and see its return before going on to the overview. The chosen
 * term is local state, but what the page uses is a term checked against the rates in the store.
 * That resolved term and its rate feed the options, the calculator and the Next button. Next leads
 * to the KYC route when a callback is given, and to the portfolio overview otherwise.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { useAppSelector } from '@/store/hooks';
import { FullScreenLoader } from '@/ui/feedback/FullScreenLoader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ToolTipButton } from '@/ui/press/ToolTipButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { getPlovaGuaranteedReturn } from '@/wealth/catalogue/store/contentSelectors';
import { GUARANTEED_OVERVIEW_EVENTS as EVENTS } from '@/wealth/create/confirm/events';
import type { OverviewProps } from '@/wealth/create/confirm/overview/OverviewProps';
import { Section } from '@/wealth/create/confirm/Section';
import { TermPopup } from '@/wealth/create/confirm/TermPopup';
import { useCatalogueEntry } from '@/wealth/create/confirm/useCatalogueEntry';

import { CALCULATOR_SETTINGS } from './calculator';
import { GuaranteedReturnCalculator } from './GuaranteedReturnCalculator';
import { LockInSteps } from './LockInSteps';
import { TenureOptions } from './TenureOptions';
import { useOverviewType } from './useOverviewType';
import { Wrapper } from './Wrapper';

export interface PreOverviewProps extends OverviewProps {
  /** Under the onboarding's own bar the page names the portfolio itself. */
  showHeader?: boolean;
}

/** The first of the two steps to a guaranteed portfolio: the choice of its term. */
export function PreOverviewContainer({
  route: { params },
  showHeader = false,
  navigateToKYCScreen,
  footer: Footer = OnboardingScreenFooter,
}: PreOverviewProps) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { appCountry, strings } = useLocale();
  const { pre_overview_container: texts, ...screen } = strings.confirm_portfolio_screen;
  const type = useOverviewType(params);
  const { content, entry, hasFailed, retry } = useCatalogueEntry(type);
  const { maturityRateMapping: rates, defaultMaturityPeriod } = useAppSelector((state) =>
    getPlovaGuaranteedReturn(state, type),
  );
  // The route's term is read on mount only. `PreOverviewScreen` keys this component by type, so
  // another type starts with a fresh choice.
  const [chosen, setChosen] = useState(params?.maturityPeriod);
  const [isTooltipOpen, openTooltip, closeTooltip] = useBooleanState();

  // JavaScript lists integer-like keys in ascending order, whatever order they were added in: "12"
  // and "6" come out as "6", "12".
  const terms = Object.keys(rates);
  // Takes the first candidate that has a rate: the choice, then the default, then the listed
  // terms. If "12" was chosen but only "6" and "9" have rates, with "9" as default, the result is
  // "9". With no rates it is undefined.
  const maturityPeriod = [chosen, defaultMaturityPeriod, ...terms].find((key) => key && rates[key]);
  // The rate decides what can be done: while it is missing, the page says there are no terms,
  // leaves out the calculator and disables Next.
  const rate = rates[maturityPeriod ?? ''];
  // A country without settings loses the calculator alone. Terms can still be chosen and Next
  // still works.
  const settings = CALCULATOR_SETTINGS[appCountry];
  const title = entry?.title ?? texts.header_text;

  // The pressed key is logged directly, since the state won't hold it until the next render.
  const chooseTerm = (key: string) => {
    logAnalytics(EVENTS.CLICK_TENOR(type, key));
    setChosen(key);
  };
  // Logs and passes on the resolved term rather than `chosen`, which may be undefined or have no
  // rate.
  const goOn = () => {
    logAnalytics(EVENTS.CLICK_NEXT(maturityPeriod));
    // The route params are carried along, but `goBack` is cleared so that the overview doesn't
    // take over this page's back action. The term comes last and so replaces one already in the
    // params.
    if (navigateToKYCScreen) navigateToKYCScreen({ navScreenProps: { maturityPeriod } });
    else navigate(Routes.PORTFOLIO_OVERVIEW, { ...params, goBack: undefined, maturityPeriod });
  };

  // Until there is content, the page shows a loader, or a retry after a failure. The footer and
  // the popup sit outside the wrapper and are rendered in these states too. Both tooltip buttons
  // open the same popup.
  return (
    <View style={styles.page}>
      <Wrapper
        showTootip
        isWealthOnboardingCompleted={!navigateToKYCScreen}
        title={title}
        onTooltipPress={openTooltip}
        onBackPress={params?.goBack?.run}
      >
        {!content && (hasFailed ? <LoadFailed onRetry={retry} /> : <FullScreenLoader />)}
        {content && (
          <View style={styles.content}>
            {showHeader && (
              <View style={styles.header}>
                <ZUITextView role="heading" variant="Price3-Reg" style={styles.title}>
                  {title}
                </ZUITextView>
                <ToolTipButton onPress={openTooltip} />
              </View>
            )}
            <Section
              caption={
                terms.length > 1 ? texts.select_rate_and_term_caption : texts.rate_and_term_caption
              }
            >
              <TenureOptions value={maturityPeriod} portfolioType={type} onChange={chooseTerm} />
              {!rate && <ZUITextView variant="Body2-Reg">{texts.no_terms_text}</ZUITextView>}
            </Section>
            {rate && settings && (
              <GuaranteedReturnCalculator portfolioType={type} rate={rate} settings={settings} />
            )}
            <ZUIDivider />
            <LockInSteps />
          </View>
        )}
      </Wrapper>
      <Footer primaryText={screen.next_cta} disabled={!rate} onPrimarySubmit={goOn} />
      <TermPopup
        title={screen.lock_in_tooltip_popup.caption}
        text={screen.lock_in_tooltip_popup.description_text}
        isVisible={isTooltipOpen}
        onDismiss={closeTooltip}
      />
    </View>
  );
}

/**
 * The page fills the screen, and the title takes the width that the tooltip button leaves.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  title: { flex: 1 },
}));
