import { type EventTable, numbered } from './eventTable';

export const HOME_EVENTS = {
  SCREEN_LOAD: () => [
    'screen_load',
    'home',
    [],
    'Mirel Homepage load',
    'Mirel Homepage loaded successfully',
  ],
} satisfies EventTable;

const VIEW_YOUR_DETAILS = 'Incomplete KYC, "view your details" button click on Dashboard ';

export const HOME_KYC_EVENTS = {
  KYC_UPLOAD_ID_CHECK_CLICK: [
    'home_button_clicks',
    'incomplete_kyc_upload_id_check_click',
    [],
    'upload identification click on dashboard click',
    'upload identification click on dashboard click successfully',
  ],
  KYC_UPLOAD_RESIDENCY_PROOF_CHECK_CLICK: [
    'home_button_clicks',
    'incomplete_kyc_upload_residency_proof_click',
    [],
    'upload residency proof click on dashboard',
    'upload residency proof click on dashboard successfully',
  ],
  UPLOAD_RESIDENCY_PROOF_SCREEN_LOAD: [
    'screen_load',
    'dashboard_upload_residency_proof',
    [],
    'share documents, upload residency proof screen on dashboard',
    'share documents, upload residency proof screen on dashboard successfully',
  ],
  UPLOAD_RESIDENCY_SKIP_CLICK: [
    'home_button_clicks',
    'upload_residency_skip_button_click',
    [],
    'upload residency proof skip button click',
    'upload residency proof skip button click successfully',
  ],
  VIEW_KYC_DETAILS: [
    'NOT Tracked - View your details',
    'view_your_kyc_details',
    numbered('success'),
    VIEW_YOUR_DETAILS,
    VIEW_YOUR_DETAILS,
  ],
} satisfies EventTable;
