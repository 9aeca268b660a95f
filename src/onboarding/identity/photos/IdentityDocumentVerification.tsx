/*
 * Turns a route name into one photo to take and upload. The name picks the step, which tells the
 * scanner what to look for and the upload how to label the picture. A submitted path goes from the
 * scanner to the upload hook, whose stage then decides what lies on top: nothing, a progress page
 * or the success modal. When the upload is done, the road moves on to the next screen. The scanner
 * stays mounted throughout and is only told that it is covered.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBanner } from '@/ui/feedback/ZUIBanner';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { FullScreenSuccessModal } from '@/ui/modals/FullScreenSuccessModal';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme, lightTheme, ThemeProvider } from '@/ui/theme/useTheme';

import { CAPTURE_STEPS } from './captureSteps';
import { LinearProgressNew } from './LinearProgressNew';
import { DocScanner } from './scanner/DocScanner';
import { type PhotoScreenProps, usePhotoRoad } from './usePhotoRoad';
import { usePhotoUpload } from './usePhotoUpload';

/** Takes and uploads the photo that its route names. */
export function IdentityDocumentVerification({
  route: { name = '' },
  footer,
  componentTheme,
  navigateToKYCScreen,
}: PhotoScreenProps & { componentTheme?: 'dark' }) {
  const { general, select_identity_verification_screen: texts } = useTranslations();
  // Undefined for a name without a step, '' included. That is why the upload hook below reads
  // `step?.record` and the page is dropped only after the hooks.
  const step = CAPTURE_STEPS[name];
  const { isLast, navigateToNextScreen, goBack } = usePhotoRoad(name, navigateToKYCScreen);
  const { stage, progress, error, clearError, handleSubmit, cancel } = usePhotoUpload({
    subject: { ...step?.record },
    isLast,
    onDone: navigateToNextScreen,
  });
  // Each stage but 'scanning' counts as busy, so the overlay also lies beneath the success modal
  // at 'sent'.
  const isBusy = stage !== 'scanning';
  // While busy, the back button cancels the upload, and returning true keeps the press from
  // leaving the screen as well.
  useBackHandler(() => {
    cancel();
    return true;
  }, isBusy);
  // This has to stay below the hooks, since React needs the same hooks in the same order on each
  // render.
  if (!step) return null;

  // Only this stage has real progress and a stop button: at 0.4 the bar is at 40 percent. The
  // other busy stages show a full bar with a different text.
  const isUploading = stage === 'uploading';
  return (
    <View style={styles.page}>
      <ThemeScope isDark={componentTheme === 'dark'}>
        <DocScanner
          kind={step.kind}
          strings={{ caption: texts[step.caption], info_text: texts[step.info] }}
          screenLoad={step.screenLoad}
          footer={footer}
          isFromDashboard={!navigateToKYCScreen}
          isCovered={isBusy}
          onSubmit={(path) => void handleSubmit(path)}
          onRetake={clearError}
          onBack={goBack}
        />
      </ThemeScope>
      {error !== '' && (
        <Announced>
          <View style={styles.error}>
            <ZUIBanner showInfoIcon type="error" text={error} />
          </View>
        </Announced>
      )}
      {isBusy && (
        <View style={StyleSheet.absoluteFill}>
          <ThemeProvider theme={lightTheme}>
            <LinearProgressNew
              progress={isUploading ? progress : 1}
              progressText={isUploading ? texts.uploading_text : texts.progress_text}
            />
          </ThemeProvider>
          {isUploading && (
            <View style={styles.cancel}>
              <ZUITextButton upperCase theme={darkTheme} onPress={cancel}>
                {general.stop_cta}
              </ZUITextButton>
            </View>
          )}
        </View>
      )}
      <FullScreenSuccessModal isVisible={stage === 'sent'} caption={texts.sent_text} />
    </View>
  );
}

/**
 * The banner floats over the scanner without moving it. It is drawn before the busy overlay, so
 * the overlay covers it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  error: { position: 'absolute', top: 40, width: '80%', alignSelf: 'center' },
  cancel: { position: 'absolute', bottom: 30, alignSelf: 'center' },
});
