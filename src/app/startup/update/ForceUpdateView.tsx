import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIModal } from '@/ui/modals/ZUIModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { Spinner } from '@/ui/surfaces/Spinner';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ForceUpdatePopupTestIds = addPackage({
  FORCE_UPDATE_POPUP: 'force_update_popup',
  FORCE_UPDATE_POPUP_TITLE: 'force_update_popup_title',
  FORCE_UPDATE_POPUP_DESCRIPTION: 'force_update_popup_description',
  FORCE_UPDATE_POPUP_PLAY_STORE_CTA: 'force_update_popup_play_store_cta',
  FORCE_UPDATE_POPUP_HUAWEI_GALLERY_CTA: 'force_update_popup_huawei_gallery_cta',
  FORCE_UPDATE_POPUP_UPDATE_NOW_CTA: 'force_update_popup_update_now_cta',
  ACTIVITY_INDICATOR: 'activity_indicator',
});

interface ForceUpdateViewProps {
  isVisible: boolean;
  showHuaweiStoreOption: boolean;
  onPlayStorePress: () => unknown;
  onHuaweiStorePress: () => unknown;
  onUpdateNowPress: () => unknown;
  showLoader: boolean;
}

export function ForceUpdateView({
  isVisible,
  showHuaweiStoreOption,
  onPlayStorePress,
  onHuaweiStorePress,
  onUpdateNowPress,
  showLoader,
}: ForceUpdateViewProps) {
  const texts = useTranslations().force_update_popup;
  const styles = useStyles();
  const ids = ForceUpdatePopupTestIds;
  return (
    <ZUIModal
      isVisible={isVisible}
      showTitleBar={false}
      label={texts.title_text}
      testID={ids.FORCE_UPDATE_POPUP}
      style={styles.surface}
    >
      <ZUITextView variant="Price3-Reg" role="heading" testID={ids.FORCE_UPDATE_POPUP_TITLE}>
        {texts.title_text}
      </ZUITextView>
      <ZUITextView
        variant="Body2-Reg"
        testID={ids.FORCE_UPDATE_POPUP_DESCRIPTION}
        style={styles.description}
      >
        {texts.description_text}
      </ZUITextView>
      <View style={styles.buttons}>
        {showHuaweiStoreOption ? (
          <>
            <ZUIButton
              size="large"
              uppercase
              onPress={onPlayStorePress}
              testID={ids.FORCE_UPDATE_POPUP_PLAY_STORE_CTA}
            >
              {texts.play_store_cta}
            </ZUIButton>
            <ZUIButton
              size="large"
              uppercase
              onPress={onHuaweiStorePress}
              testID={ids.FORCE_UPDATE_POPUP_HUAWEI_GALLERY_CTA}
            >
              {texts.huawei_gallery_cta}
            </ZUIButton>
          </>
        ) : (
          <ZUIButton
            size="large"
            uppercase
            onPress={onUpdateNowPress}
            testID={ids.FORCE_UPDATE_POPUP_UPDATE_NOW_CTA}
          >
            {texts.update_now_cta}
          </ZUIButton>
        )}
      </View>
      {showLoader && (
        <View style={styles.loader} testID={ids.ACTIVITY_INDICATOR}>
          <Spinner color="#FFFFFF" size={40} />
        </View>
      )}
    </ZUIModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  surface: {
    paddingTop: spacing.s6,
    paddingHorizontal: spacing.s6,
    paddingBottom: spacing.s10,
    borderRadius: 8,
  },
  description: { marginTop: spacing.s6 },
  buttons: { marginTop: spacing.s6, gap: spacing.s6 },
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: `${colors.header}80`,
  },
}));
