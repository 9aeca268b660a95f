import { useState } from 'react';
import { View } from 'react-native';

import { STORAGE_KEYS } from '@/constants/storageKeys';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { numbered } from '@/services/analytics/eventTable';
import { logEvent } from '@/services/analytics/logEvent';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useMarketingCardClick } from '@/shared/banners/useMarketingCardClick';
import type { XSellSourceScreensEnum } from '@/shared/banners/xSellSourceScreens';
import type { Banner } from '@/store/trade-user/slice';
import { AppImage } from '@/ui/images/AppImage';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useFrame } from '@/ui/theme/device';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ CLOSE_ICON: 'close_btn' });

interface PushAnnouncementBannerProps {
  banner?: Banner;
  screenName: XSellSourceScreensEnum;
}

/** Floats over a home until it is closed; the next one shows again. */
export function PushAnnouncementBanner({ banner, screenName }: PushAnnouncementBannerProps) {
  const styles = useStyles();
  const { width } = useFrame();
  const { general } = useTranslations();
  const openCard = useMarketingCardClick();
  const [closedId, setClosedId] = useState(() =>
    keyValueStorage.getString(STORAGE_KEYS.PUSH_ANNOUNCEMENT_BANNER_DISMISSED),
  );
  if (!banner || closedId === String(banner.bannerId)) return null;

  const close = () => {
    const id = String(banner.bannerId);
    keyValueStorage.setString(STORAGE_KEYS.PUSH_ANNOUNCEMENT_BANNER_DISMISSED, id);
    setClosedId(id);
  };
  return (
    <View style={[styles.banner, { width: width - 32 }]}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        style={styles.content}
        onPress={() => {
          logEvent(
            'scroll_banner_clicks',
            screenName,
            numbered(banner.link, banner.bannerId, banner.segment?.join(',') ?? banner.type),
          );
          openCard(banner);
        }}
      >
        <AppImage source={{ uri: banner.imageUrl }} style={styles.picture} contentFit="cover" />
        <View style={{ maxWidth: 0.65 * width, flexShrink: 1 }}>
          <ZUITextView variant="Sub3-Semi">{banner.title}</ZUITextView>
          <ZUITextView variant="Caption1-Reg" color="B03">
            {banner.description}
          </ZUITextView>
        </View>
      </AnimatedRipple>
      <ZUIIconButton
        icon={Cancel}
        size={16}
        iconColor="B01"
        aria-label={general.close_cta}
        testID={testIds.CLOSE_ICON}
        onPress={close}
      />
    </View>
  );
}

const useStyles = makeStyles(({ colors, shadows, spacing }) => ({
  banner: {
    position: 'absolute',
    zIndex: 99,
    top: 64,
    alignSelf: 'center',
    minHeight: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: spacing.s2,
    // 95 %
    backgroundColor: `${colors.W02}F2`,
    boxShadow: shadows[4],
  },
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  picture: { width: 40, height: 40, borderRadius: spacing.s2 },
}));
