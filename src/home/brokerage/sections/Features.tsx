import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useLookOut } from '@/app/product/useFreshMoney';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as basket } from '@/forms-charts/icons/phosphor/basket';
import { regular as people } from '@/forms-charts/icons/phosphor/users-three';
import { GoalCard } from '@/goals-kids/goals/card/GoalCard';
import {
  selectGoalData,
  selectGoalDataLoaded,
  selectIsErrorLoadingGoalData,
} from '@/goals-kids/store/goalSelectors';
import { fetchGoalData } from '@/goals-kids/store/goalThunks';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useIsCryptoEtfEnabled } from '@/shared/account/featureGates';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectIsPeerPicksDataAvailable } from '@/store/trade-account/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { CryptoEtfCard } from '@/trade/discover/home/CryptoEtfCard';
import { LinkCard } from '@/ui/surfaces/LinkCard';
import { useTheme } from '@/ui/theme/useTheme';

const Basket = createIcon(basket, phosphor);
const People = createIcon(people, phosphor);

/** What else the brokerage offers to this customer. */
export function Features() {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const texts = useActTranslations().home_screen;
  const hasBaskets = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.DIY_BUNDLES),
  );
  const hasPeerPicks = useAppSelector(selectIsPeerPicksDataAvailable);
  const hasCryptoEtfs = useIsCryptoEtfEnabled();
  return (
    <View style={{ gap: spacing.s3, marginBottom: spacing.s6 }}>
      <Goal />
      {hasBaskets && (
        <FeatureCard
          icon={Basket}
          title={texts.smart_baskets_title}
          description={texts.smart_baskets_text}
          onPress={() => {
            logAnalytics(HOME_EVENTS.smartBasketBannerClick());
            navigation.navigate(ActRoutes.SMART_ORDER_WALKTHROUGH);
          }}
        />
      )}
      {hasPeerPicks && (
        <FeatureCard
          icon={People}
          title={texts.peer_picks_title}
          description={texts.peer_picks_text}
          onPress={() => {
            logAnalytics(HOME_EVENTS.peerPicksBannerClick());
            navigation.navigate(ActRoutes.PEER_PICKS_SCREEN);
          }}
        />
      )}
      {hasCryptoEtfs && (
        <CryptoEtfCard
          onPress={() => {
            logAnalytics(HOME_EVENTS.cryptoEtfCardClick());
            navigation.navigate(ActRoutes.CRYPTO_ETF);
          }}
        />
      )}
    </View>
  );
}

/** Leads to the customer's goal, or to a first one. */
function Goal() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const hasGoals = useAppSelector(selectGoalData) !== null;
  const isLoaded = useAppSelector(selectGoalDataLoaded);
  const isOn = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.GOAL_BASED_INVESTING),
  );
  const isOld = useAppSelector(selectIsErrorLoadingGoalData);
  // Beside newer holdings, a purchase would go on counting as a gain.
  useLookOut(hasGoals && isOld, () => dispatch(fetchGoalData()));
  // Until it is known that there is no goal, nobody is asked to set a first one.
  if (!isOn || !(hasGoals || isLoaded)) return null;
  const handleGoalCardPress = () => {
    if (hasGoals) {
      logAnalytics(HOME_EVENTS.viewGoalCardClick());
      navigation.navigate(ActRoutes.GOALS_SCREEN);
    } else {
      logAnalytics(HOME_EVENTS.createGoalCardClick());
      navigation.navigate(ActRoutes.SELECT_GOALS_SCREEN);
    }
  };
  return <GoalCard lightTheme onPress={handleGoalCardPress} />;
}

function FeatureCard(props: ComponentProps<typeof LinkCard>) {
  const { products, spacing } = useTheme();
  return (
    <LinkCard colors={products.brokerage} style={{ marginHorizontal: spacing.s4 }} {...props} />
  );
}
