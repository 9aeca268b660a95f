import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';

const SEEN = STORAGE_KEYS.PORTFOLIO_CARDS_MANAGE_MENU_SEEN;

/** The hint at a card's menu shows until it is closed or a menu is opened, in whichever list. Once a phone. */
export function useMenuCoachMark() {
  const isFocused = useIsFocused();
  const [isSeen, setSeen] = useState(false);
  if (isFocused && !isSeen && keyValueStorage.getBoolean(SEEN)) setSeen(true);
  return {
    isTooltipVisible: !isSeen,
    handleHideTooltip: () => {
      keyValueStorage.setBoolean(SEEN, true);
      setSeen(true);
    },
  };
}
