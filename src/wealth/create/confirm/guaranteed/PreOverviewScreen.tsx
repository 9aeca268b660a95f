import { PreOverviewContainer, type PreOverviewProps } from './PreOverviewContainer';
import { useOverviewType } from './useOverviewType';

/** Starts anew when it is opened for another type. */
export function PreOverviewScreen(props: PreOverviewProps) {
  return <PreOverviewContainer key={useOverviewType(props.route.params)} {...props} />;
}
