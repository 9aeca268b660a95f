import { View } from 'react-native';

import {
  type GuaranteedOverviewProps,
  OverviewContainer,
} from '@/wealth/create/confirm/guaranteed/OverviewContainer';
import { portfolioOverviewTestIDs as testIds } from '@/wealth/create/confirm/overview/testIds';

import { useOverviewLoad } from './useOverviewLoad';

/** The overview of a guaranteed portfolio, as a step of the onboarding and on the dashboard. */
export function PortfolioOverviewScreen(props: GuaranteedOverviewProps) {
  useOverviewLoad(props.route.params);
  return (
    <View testID={testIds.ONBOARDING_VIEW} style={{ flex: 1 }}>
      <OverviewContainer {...props} />
    </View>
  );
}
