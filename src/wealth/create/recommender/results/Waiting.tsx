import { LoadFailed } from '@/ui/feedback/LoadFailed';
import type { Look } from '@/wealth/create/recommender/look';
import { StepBody } from '@/wealth/create/recommender/StepBody';

interface WaitingProps {
  theme?: Look;
  hasFailed: boolean;
  retry: () => void;
}

/** A page whose basket hasn't come. While it is on its way the requests show their loader. */
export function Waiting({ theme, hasFailed, retry }: WaitingProps) {
  return <StepBody theme={theme}>{hasFailed && <LoadFailed onRetry={retry} />}</StepBody>;
}
