/*
 * Starts the load and picks what to draw: a retry view, a loader, or the region's list, which is
 * cards for SG and reward rows elsewhere. The lists read the promos from the store themselves.
 */
import { COUNTRIES } from '@/constants/countries';
import { useLocale } from '@/localisation/context';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import {
  ReferralHistoryContainerV2,
  type ReferralHistoryV2Props,
} from './ReferralHistoryContainerV2';
import { ReferralHistoryContainerV3 } from './ReferralHistoryContainerV3';
import { useReferralHistory } from './useReferralHistory';

/** The applied codes as the region shows them. */
export function ReferralHistoryContainer(props: ReferralHistoryV2Props) {
  const { appCountry } = useLocale();
  const { isLoading, hasFailed, retry } = useReferralHistory();
  // Both flags are raised only while the store holds nothing, so a failed refresh leaves the old
  // list on screen.
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  if (isLoading) return <Loader />;
  return appCountry === COUNTRIES.SG ? (
    <ReferralHistoryContainerV3 />
  ) : (
    <ReferralHistoryContainerV2 {...props} />
  );
}
