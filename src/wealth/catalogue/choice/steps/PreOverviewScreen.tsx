import {
  PreOverviewContainer,
  type PreOverviewProps,
} from '@/wealth/create/confirm/guaranteed/PreOverviewContainer';

import { useOverviewLoad } from './useOverviewLoad';

/** The onboarding's step on which the term of a guaranteed portfolio is chosen. */
export function PreOverviewScreen(props: PreOverviewProps) {
  useOverviewLoad(props.route.params);
  return <PreOverviewContainer {...props} showHeader />;
}
