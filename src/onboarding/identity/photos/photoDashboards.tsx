/*
 * Puts three photo screens into page frames and hands each of them the shared onboarding footer.
 * No `navigateToKYCScreen` is passed down, and by that lack `usePhotoRoad` follows the table in
 * `POST_KYC_DASHBOARD_CONFIG`. The disclaimer and the scanner get the name of the current route,
 * which is the key into that table, so a page under another name would have no way on or back.
 */
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { WithKycDetails } from '@/onboarding/flow/WithKycDetails';
import { OnboardingScreenFooter } from '@/shared/onboarding/OnboardingScreenFooter';
import { getColor } from '@/ui/theme/appTheme';
import { legacyColors } from '@/ui/theme/legacyColors';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';
import { PageWrapper } from '@/ui/wrappers/trade/PageWrapper';

import { IdentityDocumentVerification } from './IdentityDocumentVerification';
import { IdentityVerificationDisclaimer } from './IdentityVerificationDisclaimer';
import { SelectIdentityVerificationScreen } from './SelectIdentityVerificationScreen';
import { IdentityReverificationTestIds } from './testIds';
import { usePhotoRoad } from './usePhotoRoad';

// The photo screens in pages of their own, for customers who come from the home.

export function SelectIdentityVerificationDashboard() {
  const { verify_identity_text } = useTranslations().select_identity_verification_screen;
  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.WEALTH}
      title={verify_identity_text}
      testID={IdentityReverificationTestIds.MAIN_CONTAINER}
    >
      <WithKycDetails>
        <SelectIdentityVerificationScreen footer={OnboardingScreenFooter} />
      </WithKycDetails>
    </AnimatedBarWrapper>
  );
}

/**
 * The bar's back button takes its target from the table: from `FACE_VERIFICATION_DISCLAIMER` it
 * opens the choice of document, not the photo taken just before.
 */
export function IdentityVerificationDisclaimerDashboard() {
  const { verify_identity_text } = useTranslations().select_identity_verification_screen;
  const { name } = useRoute();
  const { goBack } = usePhotoRoad(name);
  return (
    <AnimatedBarWrapper
      showBackButton
      product={ProductEnum.WEALTH}
      title={verify_identity_text}
      onBackPress={goBack}
    >
      <IdentityVerificationDisclaimer footer={OnboardingScreenFooter} route={{ name }} />
    </AnimatedBarWrapper>
  );
}

/**
 * The page has no titled bar, so no `onBackPress` is set here and going back is left to the screen
 * inside. The inner view fills the page and paints its own colour over the gradient.
 */
export function IdentityDocumentVerificationDashboard() {
  const { name } = useRoute();
  const { BG_PRIMARY, BG_GRADIENT_END } = legacyColors;
  return (
    <PageWrapper
      hasGradientBackground
      theme="dark"
      backgroundColor={BG_PRIMARY}
      gradientColors={[BG_PRIMARY, BG_GRADIENT_END]}
    >
      <View style={{ flex: 1, backgroundColor: getColor('B.7') }}>
        <IdentityDocumentVerification
          componentTheme="dark"
          footer={OnboardingScreenFooter}
          route={{ name }}
        />
      </View>
    </PageWrapper>
  );
}
