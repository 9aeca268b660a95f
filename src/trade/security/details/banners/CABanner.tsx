import { useState } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { AnnouncementFilled } from '@/forms-charts/icons/AnnouncementFilled';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as cross } from '@/forms-charts/icons/phosphor/x';
import { useTranslations } from '@/localisation/context';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useAppSelector } from '@/store/hooks';
import { selectStockMetaData } from '@/trade/security/store/selectors';
import type { SecurityMeta } from '@/trade/security/store/slice';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { darkTheme, makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  CONTAINER: 'container',
  CLOSE_CTA: 'close_cta',
  TITLE: 'title',
  DESCRIPTION: 'description',
});

const FADE_DURATION = 200;
const Cross = createIcon(cross, phosphor);

function getDismissed(): unknown[] {
  const stored = keyValueStorage.getJSON(STORAGE_KEYS.CA_BANNER_DISMISSED);
  return Array.isArray(stored) ? stored : [];
}

/** Announces a corporate action until the customer closes it, which is for good. */
export function CABanner({ stockId }: { stockId: string }) {
  const announcement = useAppSelector(
    (state) => selectStockMetaData(state, stockId)?.caAnnouncement,
  );
  if (!announcement || Object.keys(announcement).length === 0) return null;
  return <Announcement key={announcement.id} {...announcement} />;
}

function Announcement({
  id,
  title,
  description,
}: Partial<NonNullable<SecurityMeta['caAnnouncement']>>) {
  const styles = useStyles();
  const { general } = useTranslations();
  const [isVisible, setVisible] = useState(() => !id || !getDismissed().includes(id));
  const opacity = useSharedValue(1);
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  if (!isVisible) return null;

  const dismiss = () => {
    if (id) keyValueStorage.setJSON(STORAGE_KEYS.CA_BANNER_DISMISSED, [...getDismissed(), id]);
    setVisible(false);
  };
  return (
    <Animated.View testID={testIDs.CONTAINER} style={[styles.banner, fade]}>
      <View style={styles.tile}>
        <ZUIIcon source={AnnouncementFilled} size={18} color={darkTheme.colors.G04} />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Label4-Wide" upperCase numberOfLines={1} testID={testIDs.TITLE}>
          {title}
        </ZUITextView>
        <ZUITextView
          variant="Caption1-Reg"
          color="B03"
          numberOfLines={1}
          testID={testIDs.DESCRIPTION}
        >
          {description}
        </ZUITextView>
      </View>
      <ZUIIconButton
        icon={Cross}
        size={16}
        aria-label={`${general.close_cta}: ${title ?? ''}`}
        testID={testIDs.CLOSE_CTA}
        onPress={() =>
          opacity.set(withTiming(0, { duration: FADE_DURATION }, () => scheduleOnRN(dismiss)))
        }
      />
    </Animated.View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    padding: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
  tile: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.s,
    backgroundColor: colors.header,
  },
  texts: { flex: 1, gap: 2 },
}));
