/** Preferences, security, statements and closing the account. */
export const settingsPreferences = {
  brand_refresh: {
    app_preferences_screen: {
      /** When the phone doesn't let messages through, and doesn't ask again. */
      permission_modal: {
        caption: 'Notifications are off',
        description_text:
          'Your phone holds back notifications from Ovra. Allow them in its settings.',
        dismiss_cta: 'Not now',
        settings_cta: 'Open settings',
      },
    },
    app_security_screen: { qr_code_label: 'QR code for your authenticator app' },
    close_account_screen: {
      checklist_section: { notice_cta: 'What happens when you close your account' },
    },
  },
};
