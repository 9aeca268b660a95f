/*
 * Shows one of two prompts before the camera opens, for the identity document or for the face,
 * chosen by route name. The layout, the footer and the option of putting the photos off come from
 * the shared prompt page, and the next screen comes from the photo road. Whether
 * `navigateToKYCScreen` was passed tells onboarding from other use.
 */
import { OnboardingRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { FacePromptIllustration, KYC } from './drawings';
import { PromptPage } from './PromptPage';
import { IdentityVerificationDisclaimerTestIds } from './testIds';
import { type PhotoScreenProps, usePhotoRoad } from './usePhotoRoad';

/** Says what is photographed next, and how it goes best. */
export function IdentityVerificationDisclaimer({
  route: { name = '' },
  footer,
  navigateToKYCScreen,
}: PhotoScreenProps) {
  const { colors, spacing } = useTheme();
  const texts = useTranslations().select_identity_verification_screen;
  const { navigateToNextScreen, goBack } = usePhotoRoad(name, navigateToKYCScreen);
  // The back button is taken over only outside onboarding, where no `navigateToKYCScreen` is
  // given. Returning true stops the default handling, so the customer doesn't go back twice.
  useBackHandler(() => {
    goBack();
    return true;
  }, !navigateToKYCScreen);
  // Any other name, the empty default included, gets the document version.
  const isForFace = name === OnboardingRoutes.FACE_VERIFICATION_DISCLAIMER;
  return (
    <PromptPage
      screenLoad={isForFace ? 'FACIAL_PROMPT_SCREEN_LOAD' : 'PROMPT_SCREEN_LOAD'}
      drawing={isForFace ? <FacePromptIllustration color={colors.B01} /> : <KYC size={128} />}
      title={isForFace ? texts.face_title_text : texts.verify_identity_text}
      description={isForFace ? texts.face_text : texts.disclaimer_text}
      primaryText={texts.start_cta}
      isOnboarding={Boolean(navigateToKYCScreen)}
      footer={footer}
      testID={IdentityVerificationDisclaimerTestIds.MAIN_CONTAINER}
      onNext={() => navigateToNextScreen()}
    >
      {texts.points.map((point) => (
        <ZUITextView
          key={point}
          variant="Sub3-Semi"
          style={{ marginBottom: spacing.s2, textAlign: 'center' }}
        >
          {point}
        </ZUITextView>
      ))}
    </PromptPage>
  );
}
