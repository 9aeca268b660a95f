import { type EventTable, numbered } from './eventTable';

export const IDENTITY_VERIFICATION_EVENTS = {
  CHOOSE_ID_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_choose_id',
    numbered(document, flow),
    'choose hkid or passport for identity verification',
    'choose hkid or passport for identity verification successfully',
  ],
  PROMPT_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_id_and_selfie_prompt',
    numbered(document, flow),
    'Prompt for verification of id/passport',
    'Prompt for verification of id/passport successfully',
  ],
  ID_FRONT_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_id_front_photo',
    numbered(document, flow),
    'Front photo for ID verification',
    'Front photo for ID verification successfully',
  ],
  ID_BACK_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_id_back_photo',
    numbered(document, flow),
    'Back photo for ID verification',
    'Back photo for ID verification successfully',
  ],
  FACIAL_PROMPT_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_facial_verification_prompt',
    numbered(document, flow),
    'Prompt for facial verification',
    'Prompt for facial verification successfully',
  ],
  FACIAL_CHECK_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_facial_verification_check',
    numbered(document, flow),
    'Facial verification check screen',
    'Facial verification check screen successfully',
  ],
  ID_VERIFICATION_SUCCESS_SCREEN_LOAD: (document, flow) => [
    'screen_load',
    'identity_verification_success',
    numbered(document, flow),
    'Identity verification success',
    'Identity verification success successfully',
  ],
  RETAKE_BUTTON_CLICK: (document, flow, detail) => [
    'identity_verification_clicks',
    'retake_click',
    numbered(document, flow, detail),
    'Identity verification retake photo click',
    'Identity verification retake photo click successfully',
  ],
  NEXT_BUTTON_CLICK: (document, flow) => [
    'identity_verification_clicks',
    'next_click',
    numbered(document, flow),
    'Identity verification next click',
    'Identity verification next click successfully',
  ],
  SKIP_DOC_UPLOAD: () => [
    'identity_verification_clicks',
    'skip_doc_upload',
    [],
    'Identity verification skip doc upload',
  ],
  SUCCESS_NEXT_CLICK: () => [
    'identity_verification_clicks',
    'next_click',
    [],
    'Identity verification success next click',
  ],
} satisfies EventTable;
