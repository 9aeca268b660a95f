import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { useLoad } from '@/app/request/useLoad';
import { ActRoutes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { HelpFilled } from '@/forms-charts/icons/HelpFilled';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type CommissionData, fetchCommissionData } from '@/store/trade-account/accountDataThunks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { showActErrorBanner } from '@/store/ui/slice';
import { getEnabledExchanges } from '@/store/user/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { NavigationTile } from '@/ui/surfaces/trade/NavigationTile';
import { makeStyles } from '@/ui/theme/useTheme';

import { CountryPricing } from './CountryPricing';

/** What trading costs, by market. */
export function ActPricingContainer() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { general, pricing_screen: texts } = useActTranslations();
  const url = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_TRADE),
  );
  const account = useAppSelector(selectPortfolioId);
  const hasMarkets = useAppSelector(getEnabledExchanges).length > 0;
  const {
    data = {},
    isLoading,
    hasFailed,
    retry,
  } = useLoad<CommissionData>(
    (done, failed) =>
      dispatch(
        fetchCommissionData(done, (_, message) => {
          failed();
          dispatch(showActErrorBanner({ title: general.error_text, message }));
        }),
      ),
    // The account may become known after the page has opened. It has free trades of its own.
    { key: account, isEnabled: hasMarkets, refreshOnFocus: true },
  );
  if (isLoading) return <FullScreenLoader theme="at" testID="loader" />;
  return (
    <View testID="actPricingContainer" style={styles.page}>
      {hasFailed && <LoadFailed compact onRetry={retry} />}
      {Object.values(data).map((market) => (
        <CountryPricing key={market.title} data={market} />
      ))}
      <NavigationTile
        icon={HelpFilled}
        title={texts.faq_title_text}
        description={texts.faq_sub_text}
        onPress={() => navigate(ActRoutes.FAQ, { url })}
      />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s10 },
}));
