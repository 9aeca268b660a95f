/*
 * Offers a card in the search that leads to the peer picks, provided the feature is switched on
 * for the account. The flag is read from the store, so the card comes and goes with it.
 */
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { MetaFlags } from '@/constants/flags';
import { ActRoutes } from '@/constants/routes';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/users-three';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { LinkCard } from '@/ui/surfaces/LinkCard';
import { useTheme } from '@/ui/theme/useTheme';

import { SEARCH_EVENTS } from './searchEvents';

/**
 * Made once outside the component: an icon created during a render would be a new component type
 * each time and be mounted anew.
 */
const People = createIcon(regular, phosphor);

export function PeerPicksCard() {
  const { products } = useTheme();
  const texts = useActTranslations().discover_screen.peer_picks_banner;
  const navigation = useAppNavigation();
  const isOn = useAppSelector((state) => selectAccountConfigFeature(state, MetaFlags.PEER_PICKS));
  // Stands after the hooks, which must run in the same order whether the card shows or not.
  if (!isOn) return null;
  return (
    <LinkCard
      icon={People}
      colors={products.brokerage}
      title={texts.caption}
      description={texts.description}
      onPress={() => {
        logAnalytics(SEARCH_EVENTS.peerPickBannerClick());
        navigation.navigate(ActRoutes.PEER_PICKS_SCREEN);
      }}
    />
  );
}
