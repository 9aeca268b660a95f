import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';

import { withErrorBoundary } from '@/app/errors/ErrorBoundaryWrapper';
import { brNavigate } from '@/app/links/brNavigate';
import { toRouteCallback } from '@/app/navigation/RouteCallback';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { GOTO_LINKS } from '@/constants/links';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { PORTFOLIO_TYPES } from '@/constants/portfolios';
import { ProductEnum } from '@/constants/products';
import { ActRoutes, Routes } from '@/constants/routes';
import { ActCommonPopUps } from '@/funding/add-funds/brokerage/ActCommonPopUps';
import { AddFundsContainer } from '@/funding/recurring/egiro/funding/AddFundsContainer';
import { EGAddFundFooter } from '@/funding/recurring/egiro/funding/EGAddFundFooter';
import { useFundingChoice } from '@/funding/recurring/egiro/funding/useFundingChoice';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { endTransaction } from '@/services/tracing';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { reloadPlace } from '@/store/reloadPlace';
import { selectAddFundsGaEvent } from '@/store/ui/selectors';
import { selectIsTradeBlocked } from '@/store/user/selectors';
import { useTheme } from '@/ui/theme/useTheme';
import { PageWrapper } from '@/ui/wrappers/PageWrapper';

import { ADD_FUNDS_ENTRY_EVENTS, ENTRY_POINT } from './events';
import { useFundingRoads } from './useFundingRoads';

const product = ProductEnum.ACTIVE_TRADING;
const egiroTarget = {
  portfolio: { type: PORTFOLIO_TYPES.ACTIVE_TRADING },
  product,
  entryPoint: ENTRY_POINT,
};

function ActAddFundsPage() {
  const dispatch = useAppDispatch();
  const { colors } = useTheme();
  const { isAU } = useProductAndCountry();
  const texts = useTranslations().add_fund_screen_new;
  const { redirectToQRCode } = useParams(ActRoutes.ADD_FUNDS);
  const source = useAppSelector(selectAddFundsGaEvent);
  const choice = useFundingChoice();
  const { replace } = useAppNavigation();
  const isBlocked = useAppSelector(selectIsTradeBlocked);

  const finish = () => {
    dispatch(reloadPlace('balances'));
    brNavigate(GOTO_LINKS[ActRoutes.TAB_HOME]);
  };
  const { navigateToAddFundsMethod } = useFundingRoads({
    choice,
    egiroTarget,
    redirectToQRCode,
    methodParams: { product, onDonePress: toRouteCallback(finish) },
  });

  useEffect(() => {
    endTransaction(SENTRY_TRANSACTIONS.TRADE_ADD_FUNDS);
    logAnalytics(ADD_FUNDS_ENTRY_EVENTS.screenLoad(typeof source === 'string' ? source : ''));
  }, [source]);
  useFocusEffect(
    useCallback(() => {
      if (isBlocked) replace(Routes.TRADE_BLOCKED_USER);
    }, [isBlocked, replace]),
  );
  if (isBlocked) return null;

  return (
    <PageWrapper
      product={product}
      title={texts.add_fund_text}
      style={isAU && { backgroundColor: colors.materialSurfaceBright }}
    >
      <AddFundsContainer choice={choice} egiroTarget={egiroTarget} />
      <ActCommonPopUps />
      <EGAddFundFooter
        primaryText={texts.footer.select_cta}
        primaryDisabled={!choice.isMade}
        onPrimaryPress={navigateToAddFundsMethod}
      />
    </PageWrapper>
  );
}

export const ActAddFunds = withErrorBoundary(ActAddFundsPage);
