import { UserFlags } from '@/constants/flags';
import { AtFundingNudge } from '@/funding/add-funds/brokerage/AtFundingNudge';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectShowAtFundingNudge } from '@/store/ui/fundingNudge';
import { selectUserFlag } from '@/store/user/selectors';
import { setUserFlag } from '@/store/user/slice';

const SEEN = UserFlags.HAS_SEEN_AT_ONBOARDING_FUNDING_NUDGE;

/** Stands until it is closed or the first funds have come. */
export function FundingNudge() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(
    (state) => selectShowAtFundingNudge(state) && !selectUserFlag(state, SEEN),
  );
  if (!isDue) return null;
  return <AtFundingNudge onClose={() => dispatch(setUserFlag({ flag: SEEN, value: true }))} />;
}
