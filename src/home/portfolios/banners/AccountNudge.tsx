import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { isGotoLink } from '@/app/links/linkFunctions';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppSelector } from '@/store/hooks';
import type { Nudge } from '@/store/portfolio/records';
import { selectAccountNudges } from '@/store/portfolio/selectors';
import { getIsAccountInfoFetched } from '@/store/ui/selectors';

import { AnnouncementBanner } from './AnnouncementBanner';

const KEY = STORAGE_KEYS.WEALTH_HOME_ANNOUNCEMENT_IDS;
const readClosed = () => keyValueStorage.getJSON<string[]>(KEY) ?? [];
function storeClosed(ids: string[]) {
  keyValueStorage.setJSON(KEY, ids);
  return ids;
}

/** The same title may stand above another reason. */
const idOf = ({ nudgeTitle, nudgeSubTitle }: Nudge) => `${nudgeTitle}\n${nudgeSubTitle}`;

/** What the server wants to say about the customer's account. What was closed stays away until it is said anew. */
export function AccountNudge({ style }: { style?: StyleProp<ViewStyle> }) {
  const nudges = useAppSelector(selectAccountNudges);
  const isLoaded = useAppSelector(getIsAccountInfoFetched);
  const [closed, setClosed] = useState(readClosed);
  // Another home may have closed one. What isn't said any more is forgotten: next time it has another cause.
  useFocusEffect(
    useCallback(() => {
      if (!isLoaded) return;
      const said = nudges.map(idOf);
      setClosed(storeClosed(readClosed().filter((id) => said.includes(id))));
    }, [isLoaded, nudges]),
  );
  const nudge = nudges.find((one) => !closed.includes(idOf(one)));
  if (!nudge) return null;
  const content = nudge.nudgeContent;
  const action =
    content?.ctaText && isGotoLink(content.ctaLink)
      ? { text: content.ctaText, onPress: () => brNavigate(content.ctaLink) }
      : undefined;
  return (
    <View style={style}>
      <AnnouncementBanner
        title={nudge.nudgeTitle}
        description={nudge.nudgeSubTitle}
        action={action}
        onClose={() => setClosed(storeClosed([...closed, idOf(nudge)]))}
      />
    </View>
  );
}
