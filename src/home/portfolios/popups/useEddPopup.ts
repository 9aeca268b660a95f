/*
 * Opens a sheet shortly after the home is enabled and the account is known, if the EDD status is
 * required or expired. The decision is made in a timer, which also sets the seen flag in the
 * store, and that flag keeps the check from running again. The caller gets the sheet's state, its
 * texts and whether it is open or still to come.
 */
import { useEffect, useState } from 'react';

import { EDD_STATUSES } from '@/constants/account';
import { useLocale } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectOnboardingInfo } from '@/store/user/onboardingSelectors';
import { getEDDInfo, selectHasSeenEDDPopup } from '@/store/user/selectors';
import { setHasSeenEDDpopup } from '@/store/user/slice';

const DELAY = 1500;

/** Tells customers once a run that further documents of theirs are needed. */
export default function useEddPopup({ enabled }: { enabled: boolean }) {
  const dispatch = useAppDispatch();
  const { strings, countryConstants } = useLocale();
  const [showBottomSheet, setShowBottomSheet] = useState(false);
  const hasSeen = useAppSelector(selectHasSeenEDDPopup);
  const { eddStatus, daysLeftForEddExpiry } = useAppSelector(getEDDInfo);
  // Before the account is there nobody can say that nothing is needed.
  const isStatusKnown = useAppSelector((state) => selectOnboardingInfo(state) !== undefined);

  const isNeeded = eddStatus === EDD_STATUSES.REQUIRED || eddStatus === EDD_STATUSES.EXPIRED;

  // A change of status during the delay starts the timer anew, so the latest status decides.
  useEffect(() => {
    if (!enabled || hasSeen || !isStatusKnown) return;
    const timer = setTimeout(() => {
      // Set even when nothing is needed: the check itself happens once, not just the sheet.
      dispatch(setHasSeenEDDpopup(true));
      if (isNeeded) setShowBottomSheet(true);
    }, DELAY);
    // Leaving before the delay ends cancels the timer, and nothing is marked as seen.
    return () => clearTimeout(timer);
  }, [enabled, hasSeen, isStatusKnown, isNeeded, dispatch]);

  const texts = strings.homePage.eddPopupSection;
  const email = countryConstants.SUPPORT_EMAIL;
  // The content is built on every render and takes the expired text for any status but REQUIRED,
  // so it doesn't tell by itself that a sheet is due.
  return {
    showBottomSheet,
    setShowBottomSheet,
    /** Open, or about to be. */
    isDue: showBottomSheet || (isNeeded && !hasSeen),
    content: {
      title: texts.eddTitleCaption,
      badge: texts.eddBadgeText,
      eddStatus,
      description:
        eddStatus === EDD_STATUSES.REQUIRED
          ? interpolate(texts.eddRequiredText, { days: daysLeftForEddExpiry, email })
          : interpolate(texts.eddExpiredText, { email }),
    },
  };
}
