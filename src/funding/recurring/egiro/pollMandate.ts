import { MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import type { MandateStatusAnswer } from '@/funding/recurring/store/egiroThunks';

export interface EgiroPollingOptions {
  mandateId: string;
  /** Milliseconds from an answer or a failure to the next request. */
  interval?: number;
  /** Gives up after so many "pending" answers; without it, never. */
  maxAttempts?: number;
  onSuccess: (answer: MandateStatusAnswer) => void;
  onInactiveMandate?: () => void;
  /** At the second failed request of a run. */
  onFailure?: () => void;
  onPollingAttemptsExceeded?: (answer: MandateStatusAnswer) => void;
}

type Ask = (answered: (answer: MandateStatusAnswer) => void, failed: () => void) => void;

const DEFAULT_INTERVAL = 5000;

/** One run of asking until the bank has decided. Returns its stop, after which a late answer is dropped. */
export function pollMandate(options: EgiroPollingOptions, ask: Ask) {
  const { interval = DEFAULT_INTERVAL, maxAttempts } = options;
  let attempts = 0;
  let hasFailedOnce = false;
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function step() {
    if (maxAttempts && attempts >= maxAttempts)
      options.onPollingAttemptsExceeded?.({ status: MandateStatus.PENDING });
    else ask(answered, failed);
  }
  function answered(answer: MandateStatusAnswer) {
    if (isStopped) return;
    if (answer.status === MandateStatus.INACTIVE) options.onInactiveMandate?.();
    else if (answer.status === MandateStatus.ACTIVE) options.onSuccess(answer);
    else {
      attempts += 1;
      timer = setTimeout(step, interval);
    }
  }
  function failed() {
    if (isStopped) return;
    if (hasFailedOnce) options.onFailure?.();
    else timer = setTimeout(step, interval);
    hasFailedOnce = true;
  }

  step();
  return () => {
    isStopped = true;
    clearTimeout(timer);
  };
}
