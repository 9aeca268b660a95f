import type { EventTable } from '@/services/analytics/eventTable';

export const TRUSTED_CONTACT_EVENTS = {
  truestedContactsClick: () => [
    'settings_clicks',
    'tr_menu_settings_personal_details_trusted_contact',
    [],
    'Edit trusted contacts',
  ],
} satisfies EventTable;
