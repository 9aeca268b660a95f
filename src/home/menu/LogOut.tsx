import { View } from 'react-native';

import { DeeplinkNavigationService } from '@/app/links/deeplinkNavigation';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import * as signOut from '@/forms-charts/icons/phosphor/sign-out';
import { useTranslations } from '@/localisation/context';
import { joinSentences } from '@/localisation/text';
import { logAnalytics } from '@/services/analytics/logEvent';
import { selectHasScreenLock } from '@/services/biometrics/selectHasScreenLock';
import { logoutUser } from '@/store/account/logout';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { showToast } from '@/ui/feedback/showToast';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { DRAWER_EVENTS } from './drawerEvents';

const testIDs = addPackage({ LOG_OUT_CTA: 'log_out_cta' });

const SignOut = createIcon(signOut.regular, phosphor);

/** Asks before it logs the customer out. The login screen follows by itself. */
export function LogOut() {
  const dispatch = useAppDispatch();
  const { colors, spacing } = useTheme();
  const { brand_refresh, settings } = useTranslations();
  const texts = brand_refresh.menu_screen;
  const hasScreenLock = useAppSelector(selectHasScreenLock);
  const [isAsking, ask, stopAsking] = useBooleanState();
  const [isBusy, begin, end] = useBooleanState();
  const logOut = () => {
    begin();
    logAnalytics(DRAWER_EVENTS.logoutClick());
    // Whoever has just left doesn't want to be asked for their face.
    DeeplinkNavigationService.preventAutoBiometrics = true;
    const fail = () => {
      end();
      showToast(settings.somethingWentWrong, { type: 'error' });
    };
    void dispatch(logoutUser(undefined, fail));
  };
  return (
    <View style={{ alignItems: 'center' }}>
      <ZUITextButton
        icon={SignOut}
        theme={{ colors: { B07: colors.R02 } }}
        testID={testIDs.LOG_OUT_CTA}
        onPress={ask}
      >
        {texts.log_out_cta}
      </ZUITextButton>
      <ChoicePopup
        isVisible={isAsking}
        label={texts.log_out_modal.caption}
        primaryText={texts.log_out_cta}
        secondaryText={texts.log_out_modal.cancel_cta}
        showPrimaryBtnLoader={isBusy}
        onPrimaryPress={logOut}
        onSecondaryPress={stopAsking}
        onDismiss={stopAsking}
      >
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.log_out_modal.caption}
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" style={{ marginTop: spacing.s2 }}>
          {joinSentences([
            texts.log_out_modal.description,
            hasScreenLock && texts.log_out_modal.lock_text,
          ])}
        </ZUITextView>
      </ChoicePopup>
    </View>
  );
}
