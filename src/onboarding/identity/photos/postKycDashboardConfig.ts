import { OnboardingRoutes as R, type RouteName, Routes } from '@/constants/routes';
import type { OnboardingScreenConfig, OnboardingScreenContext } from '@/onboarding/flow/step';

export type PhotoFacts = Pick<OnboardingScreenContext, 'hkID' | 'skipFaceVerification'>;

const leadingTo = (nextScreen: RouteName) => ({ nextScreen, previousScreen: R.VERIFY_IDENTITY });

const afterDocument = ({ skipFaceVerification }: PhotoFacts = {}) =>
  leadingTo(skipFaceVerification ? Routes.DASHBOARD : R.FACE_VERIFICATION_DISCLAIMER);

/** The road of the photos outside the onboarding. Back always leads to the choice. */
export const POST_KYC_DASHBOARD_CONFIG: Partial<
  Record<string, (facts: PhotoFacts) => OnboardingScreenConfig>
> = {
  [R.VERIFY_IDENTITY]: ({ hkID }) => ({
    nextScreen: hkID ? R.HKID_FRONT_VERIFICATION : R.PASSPORT_VERIFICATION,
    previousScreen: null,
  }),
  [R.HKID_FRONT_VERIFICATION]: () => leadingTo(R.HKID_BACK_VERIFICATION),
  [R.HKID_BACK_VERIFICATION]: afterDocument,
  [R.PASSPORT_VERIFICATION]: afterDocument,
  [R.FACE_VERIFICATION_DISCLAIMER]: () => leadingTo(R.FACE_VERIFICATION),
  [R.FACE_VERIFICATION]: () => leadingTo(Routes.DASHBOARD),
};

/** The photo that takes all others to the server. The onboarding's road has the same shape. */
export const isLastPhoto = (route: string, facts: PhotoFacts) =>
  POST_KYC_DASHBOARD_CONFIG[route]?.(facts).nextScreen === Routes.DASHBOARD;
