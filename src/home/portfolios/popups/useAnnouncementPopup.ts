import { useEffect, useState } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppSelector } from '@/store/hooks';
import { selectAnnouncementPopupStatus } from '@/store/ui/selectors';
import { selectAnnouncement } from '@/store/user/selectors';

const DELAY = 5000;

const { ANNOUNCEMENT_ID } = STORAGE_KEYS;
const readShown = () => (keyValueStorage.getString(ANNOUNCEMENT_ID) ?? '').split(',').map(Number);

/** Shows each announcement once on a phone. */
export default function useAnnouncementPopup() {
  const [showBottomSheet, setShowBottomSheet] = useState(false);
  // As it was at first: the sheet keeps its text while it is open.
  const [shown] = useState(readShown);
  const content = useAppSelector((state) => selectAnnouncement(state, shown));
  const isAllowed = useAppSelector(selectAnnouncementPopupStatus);

  useEffect(() => {
    if (!isAllowed || !content?.id) return;
    const { id } = content;
    // Another home may have shown it.
    if (readShown().includes(id)) return;
    const timer = setTimeout(() => {
      setShowBottomSheet(true);
      keyValueStorage.setString(ANNOUNCEMENT_ID, [...readShown().filter(Boolean), id].join());
    }, DELAY);
    return () => clearTimeout(timer);
  }, [isAllowed, content]);

  return { showBottomSheet, setShowBottomSheet, content };
}
