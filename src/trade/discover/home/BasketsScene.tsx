import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { useParams } from '@/app/navigation/useParams';
import type { Load } from '@/app/request/useLoad';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { useEndTrace } from '@/services/useEndTrace';
import { useAppSelector } from '@/store/hooks';
import { SmartBasketDiscoverTab } from '@/trade/baskets-stories/baskets/tab/SmartBasketDiscoverTab';
import { filterBasketsByYears } from '@/trade/discover/store/BasketFilter';
import {
  selectCashbackPercentage,
  selectSmartBasketsData,
} from '@/trade/discover/store/discoverSelectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { DiscoverEmptyView } from './DiscoverEmptyView';

/** The tab of the baskets. Coming from a goal, the ready-made ones are those that suit its time. */
export function BasketsScene({ load }: { load: Load }) {
  const { defaultBundleTab, investmentPeriod } = useParams(ActRoutes.DISCOVER);
  const baskets = useAppSelector(selectSmartBasketsData);
  const cashbackPercentage = useAppSelector(selectCashbackPercentage);
  useEndTrace(SENTRY_TRANSACTIONS.TRADE_DISCOVER, Boolean(baskets?.length));
  if (!baskets)
    return load.isLoading ? (
      <FullScreenLoader theme="at" />
    ) : (
      <DiscoverEmptyView onReload={load.retry} />
    );
  const suited = new Set(filterBasketsByYears(baskets, investmentPeriod));
  const basketList = baskets.filter((basket) => basket.isDiy || suited.has(basket));
  return (
    <>
      {basketList.length < baskets.length && <GoalNote />}
      <SmartBasketDiscoverTab
        basketList={basketList}
        cashbackPercentage={cashbackPercentage}
        defaultBundleTab={defaultBundleTab}
      />
    </>
  );
}

/** The route keeps the goal's time, so whoever comes back later must see why baskets are missing. */
function GoalNote() {
  const styles = useStyles();
  const texts = useActTranslations().discover_screen;
  const { setParams } = useNavigation<{ setParams: (params: object) => void }>();
  return (
    <View style={styles.note}>
      <ZUITextView color="B03" style={styles.text}>
        {texts.suited_baskets_text}
      </ZUITextView>
      <ZUITextButton onPress={() => setParams({ investmentPeriod: undefined })}>
        {texts.all_baskets_cta}
      </ZUITextButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  note: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingTop: spacing.s4,
    paddingHorizontal: spacing.s4,
  },
  text: { flex: 1 },
}));
