import type { EgiroPayload } from '@/funding/recurring/egiro/EgiroProvider';
import type { MandateStatus } from '@/funding/recurring/store/egiroStatuses';

export interface AddEgiroFundParams extends EgiroPayload {
  /** Of an account that has just been linked. */
  mandateStatus?: MandateStatus;
}
