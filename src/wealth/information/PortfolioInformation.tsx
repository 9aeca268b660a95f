/*
 * Shows one portfolio type from its template, with a footer that leads to a call with the adviser
 * or on to investing. The type comes from the route and drives the fetch, the record and the
 * adviser's data. Fetch state and errors are read from hooks and the store and decide between
 * three views: failure with a retry, loader, or page. A retry only dispatches the request again;
 * the view changes when the store does.
 */
import { useParams } from '@/app/navigation/useParams';
import { View } from 'react-native';

import { withErrorBoundary } from '@/app/errors/ErrorBoundaryWrapper';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import type { PortfolioType } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { Routes } from '@/constants/routes';
import { trackScheduleCallClick } from '@/content/template-widgets/templateEvents';
import type { WidgetConfig } from '@/content/template-widgets/widget.types';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setUserOnboardingPortfolio } from '@/store/user/slice';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelButton } from '@/ui/press/ZelButton';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';
import { Screen } from '@/ui/wrappers/Screen';
import { fetchPortfoliosData } from '@/wealth/catalogue/store/requests';
import { getTypeRecord, getTypeRecordsError } from '@/wealth/catalogue/store/selectors';

import { PortfolioTemplate } from './PortfolioTemplate';
import { useAdvisorData } from './useAdvisorData';
import { useFetchPortfolioData } from './useFetchPortfolioData';

/**
 * Exported because the tests find the invest button by its id.
 */
export const testIds = addPackage({
  SCHEDULE_CALL_BUTTON: 'schedule_call_button',
  INVEST_BUTTON: 'popup_submit_button',
});

export interface PortfolioInformationParams {
  portfolioType: PortfolioType;
  /**
   * Not interpreted here: it goes on to ADD_PORTFOLIO as it came, like checkSuitability.
   */
  sourceScreen?: string;
  insideDashboard?: boolean;
  checkSuitability?: boolean;
}

/**
 * One shared array, so that a record without a template gives the same prop on each render; a
 * literal in the JSX would be a new array every time.
 */
const NOTHING: WidgetConfig[] = [];

/** Tells all about a portfolio that can be chosen. */
export const PortfolioInformation = withErrorBoundary(function PortfolioInformation() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { portfolioType, sourceScreen, checkSuitability } = useParams(Routes.PORTFOLIO_LANDING);
  const { select_portfolio_card, portfolio_data_screen } = useTranslations();
  const { schedule_call_cta: callText } = portfolio_data_screen.expert_card;

  const isFetched = useFetchPortfolioData(portfolioType, undefined, false);
  const record = useAppSelector((state) => getTypeRecord(state, portfolioType));
  // An error counts only while there are no data: with an error held and isFetched true this is
  // false, and the page stays. The selector has to stand left of the &&, since on the right it
  // would be skipped on some renders and break the order of hooks.
  const hasFailed =
    useAppSelector((state) => getTypeRecordsError(state, portfolioType) !== null) && !isFetched;
  const { link } = useAdvisorData(portfolioType, true);

  // Reached only from a button that is drawn when there is a link, so the web view always gets an
  // address.
  const scheduleCall = () => {
    trackScheduleCallClick(portfolioType);
    navigation.navigate(Routes.CALENDLY_WEBVIEW, { url: link, headerTitle: callText });
  };
  // The choice is put into the store before the navigation, so that it is already there when the
  // next screen first renders.
  const invest = () => {
    dispatch(setUserOnboardingPortfolio({ type: portfolioType }));
    navigation.navigate(Routes.ADD_PORTFOLIO, { portfolioType, sourceScreen, checkSuitability });
  };
  // Returns early only after all the hooks have run, as each render must call the same ones.
  if (hasFailed)
    return (
      <Screen product={ProductEnum.WEALTH}>
        <LoadFailed onRetry={() => dispatch(fetchPortfoliosData(portfolioType))} />
      </Screen>
    );
  return (
    <Screen product={ProductEnum.WEALTH}>
      {isFetched ? (
        <>
          <PortfolioTemplate
            portfolioType={portfolioType}
            template={(record?.template as WidgetConfig[] | undefined) ?? NOTHING}
          />
          <View style={styles.footer}>
            {link && (
              <ZelButton
                size="medium"
                variant="secondary"
                testID={testIds.SCHEDULE_CALL_BUTTON}
                containerStyle={styles.button}
                onPress={scheduleCall}
              >
                {callText}
              </ZelButton>
            )}
            <ZelButton
              size="medium"
              testID={testIds.INVEST_BUTTON}
              containerStyle={styles.button}
              onPress={invest}
            >
              {select_portfolio_card.invest_cta}
            </ZelButton>
          </View>
        </>
      ) : (
        <Loader />
      )}
    </Screen>
  );
});

/**
 * Both buttons have flex 1 and so share the row equally; without a link the invest button fills it
 * alone.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  footer: {
    flexDirection: 'row',
    gap: spacing.s3,
    padding: spacing.s4,
    borderTopWidth: 1,
    borderTopColor: colors.materialOutlineVariant,
  },
  button: { flex: 1 },
}));
