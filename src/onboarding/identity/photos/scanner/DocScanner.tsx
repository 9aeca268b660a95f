/*
 * Lets the customer take a photo, look at it, and then use it or take another. Three values decide
 * what is on screen: the permission, the fallback that the camera may report, and the photo held
 * in state. A photo hides the capture button and brings up the footer; submitting hands its path
 * to the parent but keeps the picture, and a retake drops it. The camera stays mounted under the
 * picture, so it is ready again after a retake.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaretLeft } from '@/forms-charts/icons/CaretLeft';
import { useTranslations } from '@/localisation/context';
import type { StepProps } from '@/onboarding/flow/step';
import {
  type ScreenLoadEvent,
  useVerificationEvents,
} from '@/onboarding/identity/photos/useVerificationEvents';
import type { Photo } from '@/platform/LiveCamera.types';
import { openAppSettings } from '@/services/openURL';
import { useBackLabel } from '@/ui/bars/useBackLabel';
import { showToast } from '@/ui/feedback/showToast';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { AppImage } from '@/ui/images/AppImage';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { spacing } from '@/ui/theme/tokens';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { CameraButton } from './CameraButton';
import { CustomCamera, type CustomCameraHandle } from './CustomCamera';
import { MaskComponent, type ScannerTexts } from './MaskComponent';
import { DocumentMask, FaceMask } from './masks';
import { useCameraPermission } from './useCameraPermission';

/**
 * `as const` keeps `back` and `front` as literal types, which the `device` of the camera asks for.
 * `ScanKind` follows from the keys, so a new entry is at once a valid kind.
 */
const SCAN_KINDS = {
  hkId: { mask: DocumentMask, camera: 'back' },
  passport: { mask: DocumentMask, camera: 'back' },
  face: { mask: FaceMask, camera: 'front' },
} as const;
export type ScanKind = keyof typeof SCAN_KINDS;

interface DocScannerProps {
  kind: ScanKind;
  strings: ScannerTexts;
  screenLoad: ScreenLoadEvent;
  footer: StepProps['footer'];
  /** There is no header above it, so it has a way back of its own. */
  isFromDashboard: boolean;
  /** Something lies over it and answers the back key. */
  isCovered: boolean;
  /** With the plain path of a photo that the customer has looked at. */
  onSubmit: (path: string) => void;
  /**
   * Called after the photo has been dropped, whether by the footer's button or by the back key.
   */
  onRetake: () => void;
  /**
   * The arrow calls this even while a photo shows, whereas the back key then goes back to the
   * camera first.
   */
  onBack: () => void;
}

/** Takes one photo through a mask, and shows it before it is used. */
export function DocScanner({
  kind,
  strings,
  screenLoad,
  footer: Footer,
  isFromDashboard,
  isCovered,
  onSubmit,
  onRetake,
  onBack,
}: DocScannerProps) {
  const { fileUploads, general, select_identity_verification_screen: texts } = useTranslations();
  const backLabel = useBackLabel();
  const log = useVerificationEvents(screenLoad);
  // Has three values. While it is undefined neither the camera nor the way to the settings shows,
  // which is why a refusal is tested with `=== false`.
  const isAllowed = useCameraPermission();
  const camera = useRef<CustomCameraHandle>(null);
  const [photo, setPhoto] = useState<Photo>();
  // Stays undefined while the live camera works. With `asksForFile` true a press still yields a
  // picture, chosen from the files; with false there is nothing to take one with.
  const [fallback, setFallback] = useState<{ asksForFile: boolean }>();

  // When the camera fails the answer is undefined, so the scanner stays in the camera view and the
  // customer can press again.
  const capture = async () => setPhoto(await camera.current?.onClick());
  const retake = () => {
    log('RETAKE_BUTTON_CLICK', kind);
    setPhoto(undefined);
    onRetake();
  };
  // The photo stays in state, so it is still there to be sent again or retaken if the upload
  // fails.
  const submit = ({ path }: Photo) => {
    log('NEXT_BUTTON_CLICK');
    onSubmit(path);
  };
  // While the scanner is covered the handler is off, and whatever lies over it can answer the key.
  useBackHandler(() => {
    if (photo) retake();
    else onBack();
    // Tells the system that the key has been dealt with; otherwise the navigator would go back as
    // well.
    return true;
  }, !isCovered);

  // The order matters: a photo comes before all else, and a refused permission before a missing
  // camera. While the permission is still unknown the usual text shows.
  function getInstruction() {
    if (photo) return texts.check_photo_text;
    if (isAllowed === false) return general.camera_permission_deny_text;
    if (fallback) return fallback.asksForFile ? texts.choose_file_text : texts.no_camera_text;
    return strings.info_text;
  }

  // Matches the source of the picture: a chosen file can't be opened, a camera can't take the
  // photo.
  const failure = fallback?.asksForFile ? fileUploads.errorText : texts.capture_failed_text;
  // No fallback gives true, `asksForFile: true` gives true, and `asksForFile: false` gives false
  // and hides the button.
  const canCapture = isAllowed && !photo && (fallback?.asksForFile ?? true);
  // `aria-hidden` keeps screen readers out of the scanner while something lies over it. The
  // picture comes after the camera at the same depth and so covers it.
  return (
    <View aria-hidden={isCovered} style={styles.scanner}>
      {/* It is dark in both themes: its colours mean those of the light one. */}
      <ThemeProvider theme={lightTheme}>
        {isAllowed && (
          <CustomCamera
            ref={camera}
            device={SCAN_KINDS[kind].camera}
            onUnavailable={setFallback}
            onError={() => showToast(failure, { type: 'error' })}
          />
        )}
        {photo && (
          <AppImage
            source={{ uri: photo.uri }}
            alt={strings.caption}
            cachePolicy="none"
            contentFit={fallback ? 'contain' : 'cover'}
            style={fallback ? styles.chosenPicture : styles.photo}
          />
        )}
        <MaskComponent
          isCameraView={!photo}
          strings={{ ...strings, info_text: getInstruction() }}
          mask={SCAN_KINDS[kind].mask}
        />
        {canCapture && <CameraButton onPress={capture} />}
      </ThemeProvider>
      {isFromDashboard && (
        <ZUIIconButton
          icon={CaretLeft}
          iconColor={darkTheme.colors.B01}
          aria-label={backLabel}
          style={styles.back}
          onPress={onBack}
        />
      )}
      <View style={[styles.footer, isFromDashboard && styles.raised]}>
        {photo && (
          <Footer
            showSecondaryButton
            primaryText={texts.use_photo_cta}
            onPrimarySubmit={() => submit(photo)}
            secondaryText={texts.retake_cta}
            onSecondarySubmit={retake}
          />
        )}
        {isAllowed === false && (
          <Footer primaryText={general.app_settings_cta} onPrimarySubmit={openAppSettings} />
        )}
      </View>
    </View>
  );
}

/**
 * The `zIndex` of 0 keeps the layers at -2 and -1 within the scanner, above its background.
 * `raised` lifts the footer on pages from the home.
 */
const styles = StyleSheet.create({
  scanner: { flex: 1, zIndex: 0, overflow: 'hidden', backgroundColor: lightTheme.colors.B01 },
  photo: { position: 'absolute', inset: 0, zIndex: -2 },
  /** It wasn't framed by the mask, so it shows whole. */
  chosenPicture: { position: 'absolute', top: 160, right: 18, bottom: 140, left: 18 },
  back: { position: 'absolute', top: spacing.s4, left: spacing.s4 },
  footer: { position: 'absolute', right: 0, bottom: 0, left: 0 },
  raised: { bottom: 40 },
});
