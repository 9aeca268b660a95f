/*
 * Maps each photo route to what the scanner looks for, how the picture is labelled, which texts
 * are shown and which load event is logged. Adding a photo screen means adding an entry here.
 */
import { OnboardingRoutes as R } from '@/constants/routes';
import type { Translations } from '@/localisation/strings';
import type { KycDocument } from '@/onboarding/identity/upload/kycDocuments';

import type { ScanKind } from './scanner/DocScanner';
import type { ScreenLoadEvent } from './useVerificationEvents';

/**
 * 'points' is left out because it is a list, while captions and hints must be single texts.
 */
type TextKey = Exclude<keyof Translations['select_identity_verification_screen'], 'points'>;

interface CaptureStep {
  kind: ScanKind;
  /**
   * `Required` makes both fields mandatory, so no photo goes out without its side and type.
   */
  record: Required<Pick<KycDocument, 'side' | 'type'>>;
  caption: TextKey;
  info: TextKey;
  screenLoad: ScreenLoadEvent;
}

/**
 * `Partial` makes a lookup by an arbitrary route name possibly undefined, which callers must
 * handle. The passport has a single entry and is labelled 'FRONT'.
 */
export const CAPTURE_STEPS: Partial<Record<string, CaptureStep>> = {
  [R.HKID_FRONT_VERIFICATION]: {
    kind: 'hkId',
    record: { side: 'FRONT', type: 'HKID' },
    caption: 'scan_front_caption',
    info: 'scan_info_text',
    screenLoad: 'ID_FRONT_SCREEN_LOAD',
  },
  [R.HKID_BACK_VERIFICATION]: {
    kind: 'hkId',
    record: { side: 'BACK', type: 'HKID' },
    caption: 'scan_back_caption',
    info: 'scan_info_text',
    screenLoad: 'ID_BACK_SCREEN_LOAD',
  },
  [R.PASSPORT_VERIFICATION]: {
    kind: 'passport',
    record: { side: 'FRONT', type: 'PASSPORT' },
    caption: 'scan_passport_caption',
    info: 'scan_info_text',
    screenLoad: 'ID_FRONT_SCREEN_LOAD',
  },
  [R.FACE_VERIFICATION]: {
    kind: 'face',
    record: { side: 'FRONT', type: 'SELFIE' },
    caption: 'selfie_caption',
    info: 'selfie_info_text',
    screenLoad: 'FACIAL_CHECK_SCREEN_LOAD',
  },
};
