import { useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { brNavigate } from '@/app/links/brNavigate';
import { isGotoLink } from '@/app/links/linkFunctions';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppSelector } from '@/store/hooks';
import { selectAccountNudges } from '@/store/portfolio/selectors';

import { AnnouncementBanner } from './AnnouncementBanner';

/** What the server wants to say about the customer's account. What was closed stays away. */
export function AccountNudge({ style }: { style?: StyleProp<ViewStyle> }) {
  const nudges = useAppSelector(selectAccountNudges);
  const [closed, setClosed] = useState(
    () => keyValueStorage.getJSON<string[]>(STORAGE_KEYS.WEALTH_HOME_ANNOUNCEMENT_IDS) ?? [],
  );
  const nudge = nudges.find(({ nudgeTitle }) => !closed.includes(nudgeTitle));
  if (!nudge) return null;
  const close = () => {
    const next = [...closed, nudge.nudgeTitle];
    keyValueStorage.setJSON(STORAGE_KEYS.WEALTH_HOME_ANNOUNCEMENT_IDS, next);
    setClosed(next);
  };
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
        onClose={close}
      />
    </View>
  );
}
