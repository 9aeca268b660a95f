import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { ExchangeEnum } from '@/constants/trade';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectPeerPicksPercentage } from '@/store/trade-account/selectors';
import { addPrefixToID } from '@/ui/testIds';

import { PeerPicksIndicator, type PeerPicksIndicatorProps } from './PeerPicksIndicator';

const PeerPicksIndicatorContainerTestId = addPrefixToID('peer_picks_indicator_container');

interface PeerPicksIndicatorContainerProps extends Omit<PeerPicksIndicatorProps, 'percent'> {
  /** "AAPL:US" */
  stockId: string;
  /** Logged when the press opens the peer picks. */
  event?: AnalyticsEventTuple;
}

/** Says nothing where nobody holds the security, and nothing of Hong Kong's, which peer picks leave out. */
export function PeerPicksIndicatorContainer({
  stockId,
  onPress,
  event,
  testID = PeerPicksIndicatorContainerTestId,
  ...rest
}: PeerPicksIndicatorContainerProps) {
  const navigation = useAppNavigation();
  const percent = useAppSelector((state) => selectPeerPicksPercentage(state, stockId));
  if (!percent || stockId.split(':')[1] === ExchangeEnum.HK) return null;
  const openPeerPicks = () => {
    navigation.navigate(ActRoutes.PEER_PICKS_SCREEN);
    if (event) logAnalytics(event);
  };
  return (
    <PeerPicksIndicator
      {...rest}
      percent={percent}
      testID={testID}
      onPress={onPress ?? openPeerPicks}
    />
  );
}
