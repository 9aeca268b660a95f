import { useEffect, useState } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppSelector } from '@/store/hooks';
import { selectAnnouncementPopupStatus } from '@/store/ui/selectors';
import { selectAnnouncement } from '@/store/user/selectors';

const DELAY = 5000;

/** Shows each announcement once on a phone. */
export default function useAnnouncementPopup() {
  const [showBottomSheet, setShowBottomSheet] = useState(false);
  const content = useAppSelector(selectAnnouncement);
  const isAllowed = useAppSelector(selectAnnouncementPopupStatus);

  useEffect(() => {
    if (!isAllowed || !content?.id || !content.showAnnouncement) return;
    const { id } = content;
    if (Number(keyValueStorage.getString(STORAGE_KEYS.ANNOUNCEMENT_ID)) === id) return;
    const timer = setTimeout(() => {
      setShowBottomSheet(true);
      keyValueStorage.setString(STORAGE_KEYS.ANNOUNCEMENT_ID, String(id));
    }, DELAY);
    return () => clearTimeout(timer);
  }, [isAllowed, content]);

  return { showBottomSheet, setShowBottomSheet, content };
}
