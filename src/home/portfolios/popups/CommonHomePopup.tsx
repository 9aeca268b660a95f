import { useEffect } from 'react';
import { View } from 'react-native';

import { navigation } from '@/app/navigation/navigation';
import { getURLsBasedOnCountryAndLanguage } from '@/app/request/urls/selectors';
import { Routes } from '@/constants/routes';
import { URLS_KEYS } from '@/constants/urlKeys';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { WarningCircle } from '@/forms-charts/icons/WarningCircle';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { setAnnouncementPopupStatus } from '@/store/ui/slice';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { BottomSheet } from '@/ui/sheets/BottomSheet';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { legacyColors } from '@/ui/theme/legacyColors';
import { makeStyles } from '@/ui/theme/useTheme';

import { AnnouncementPopup } from './AnnouncementPopup';
import { CommonText } from './CommonText';
import useAnnouncementPopup from './useAnnouncementPopup';
import useEddPopup from './useEddPopup';
import { useFirstPortfolioLive } from './useFirstPortfolioLive';

const eddPopupTestIds = addPackage({
  EDD_DESCRIPTION: 'edd_description',
  OK_BUTTON: 'ok_btn',
  EDD_WARNING: 'edd_warning',
  EDD_LEARN_MORE: 'edd_learn_more',
});

interface CommonPopupProps {
  /** False while something else is in front. */
  enabled?: boolean;
  /** On the home of the managed portfolios, which also celebrates the first of them. */
  canCelebrate?: boolean;
}

/** Tells customers once what they have to know: first what is needed of them, then what is new. */
export function CommonPopup({ enabled = true, canCelebrate = false }: CommonPopupProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const { general } = useTranslations();
  const edd = useEddPopup({ enabled });
  const announcement = useAnnouncementPopup();

  const isCelebrationDue = useFirstPortfolioLive({
    hasTurn: canCelebrate && enabled && !edd.isDue && !announcement.showBottomSheet,
  });

  const canAnnounce = enabled && !edd.showBottomSheet && !(canCelebrate && isCelebrationDue);
  useEffect(() => {
    dispatch(setAnnouncementPopupStatus(canAnnounce));
    return () => void dispatch(setAnnouncementPopupStatus(false));
  }, [canAnnounce, dispatch]);

  const closeEdd = () => edd.setShowBottomSheet(false);
  const closeAnnouncement = () => announcement.setShowBottomSheet(false);
  return (
    <>
      <BottomSheet
        visible={edd.showBottomSheet}
        label={edd.content.title}
        style={styles.sheet}
        onDismiss={closeEdd}
      >
        <View style={styles.title}>
          <AppText role="heading" variant="subtitle1" color="N.15">
            {edd.content.title}
          </AppText>
          <ZelBadge tone="secondary" text={edd.content.badge} style={styles.badge} />
        </View>
        <View testID={eddPopupTestIds.EDD_DESCRIPTION}>
          <CommonText content={edd.content} />
        </View>
        <EddWarning onPress={closeEdd} />
        <ZUIButton testID={eddPopupTestIds.OK_BUTTON} onPress={closeEdd}>
          {general.okay_cta}
        </ZUIButton>
      </BottomSheet>
      <BottomSheet
        visible={announcement.showBottomSheet}
        showCloseButton
        style={[styles.sheet, styles.announcement]}
        onDismiss={closeAnnouncement}
      >
        {announcement.content && (
          <AnnouncementPopup announcementData={announcement.content} onClose={closeAnnouncement} />
        )}
      </BottomSheet>
    </>
  );
}

function EddWarning({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  const { general } = useTranslations();
  const webViewUrl = useAppSelector((state) =>
    getURLsBasedOnCountryAndLanguage(state, URLS_KEYS.FAQ_COMMON),
  );
  const openHelp = () => {
    onPress();
    navigation.navigate(Routes.WEBVIEW, { webViewUrl, header: { title: '' } });
  };
  return (
    <View style={styles.warning} testID={eddPopupTestIds.EDD_WARNING}>
      <ZUIIcon source={WarningCircle} size={16} color={legacyColors.WHITE} />
      <AnimatedRipple
        role="link"
        aria-label={undefined}
        testID={eddPopupTestIds.EDD_LEARN_MORE}
        style={styles.learnMore}
        onPress={openHelp}
      >
        <AppText variant="caption1" color={legacyColors.WHITE} underlined>
          {general.learn_more_cta}
        </AppText>
        <ZUIIcon source={ArrowRight} size={14} color={legacyColors.WHITE} />
      </AnimatedRipple>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  sheet: {
    minHeight: 210,
    gap: spacing.s4,
    padding: spacing.s6,
    borderTopLeftRadius: radius.xl,
    borderTopRightRadius: radius.xl,
    backgroundColor: colors.W02,
  },
  announcement: { justifyContent: 'center', paddingTop: spacing.s12 },
  title: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
  },
  badge: { alignSelf: 'center', borderRadius: radius.max },
  warning: {
    minHeight: 34,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    borderRadius: radius.s,
    backgroundColor: legacyColors.WARNING_ORANGE,
  },
  learnMore: { flexDirection: 'row', alignItems: 'center', gap: spacing.s1 },
}));
