import { useState } from 'react';
import { Alert, Linking } from 'react-native';

import { analytics } from '@/auth/login/analytics';
import { isMethodSocial, LOGIN_METHOD, type LoginMethod } from '@/constants/auth';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { BiometryTypes } from '@/platform/biometrics.types';
import { logAnalytics } from '@/services/analytics/logEvent';
import { BiometricsService } from '@/services/biometrics/BiometricsService';
import { captureException, captureMessage } from '@/services/crashReporting';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getProfile } from '@/store/user/selectors';
import { updateUserProfile } from '@/store/user/slice';
import { ZUIToast } from '@/ui/feedback/ZUIToast';
import { deviceUtils } from '@/ui/theme/device';

import { isUsable } from './useBiometricLogin';

/** The wish to log in with face or finger from now on. The phone is enrolled after the next one-time code. */
export function useBiometricWish() {
  const dispatch = useAppDispatch();
  const { login_password_screen: texts } = useTranslations();
  const { loginMethod: known } = useAppSelector(getProfile);
  const [isBioCheckboxEnabled, setEnabled] = useState(false);

  const getSensor = () =>
    BiometricsService.isSensorAvailable().catch((error: unknown) => ({
      available: false,
      secure: false,
      biometryType: undefined,
      error: String(error),
    }));

  const toggleSwitchFingerprint = async (
    isTicked: boolean,
    fallback: LoginMethod = known && isMethodSocial(known) ? known : LOGIN_METHOD.PASSWORD,
  ) => {
    const sensor = await getSensor();
    if (!isUsable(sensor)) {
      ZUIToast.show(texts.biometric_retry_text, { bottomOffset: 60 });
      captureMessage(
        `Biometric Service not available.  android: ${sensor.secure}, ios: ${sensor.biometryType} `,
      );
      return;
    }
    dispatch(updateUserProfile({ loginMethod: isTicked ? LOGIN_METHOD.PREFERENCES : fallback }));
    logAnalytics(analytics(Routes.LOGIN_PASSWORD).BIOMETRIC_CHECKBOX_CLICK(isTicked));
    setEnabled(isTicked);
  };

  /** Before a login that should end with Face ID: the phone's owner may have forbidden it to the app. */
  const checkFaceIdPermission = async (proceed: () => unknown) => {
    const isWanted = isBioCheckboxEnabled && deviceUtils.isIOS;
    const sensor = isWanted ? await getSensor() : undefined;
    if (sensor?.available !== false || sensor.biometryType !== BiometryTypes.FaceID) {
      await proceed();
      return;
    }
    const { face_id_login: faceId } = texts;
    Alert.alert(faceId.login_by_face_id_caption, faceId.login_by_face_id_text, [
      { text: faceId.dismiss_cta, style: 'cancel', onPress: () => void proceed() },
      {
        text: faceId.confirm_cta,
        onPress: () =>
          void Linking.openURL('app-settings:').catch((error: unknown) => captureException(error)),
      },
    ]);
  };

  return { isBioCheckboxEnabled, toggleSwitchFingerprint, checkFaceIdPermission };
}
