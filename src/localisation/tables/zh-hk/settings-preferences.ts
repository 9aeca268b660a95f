import type { settingsPreferences as singapore } from '@/localisation/tables/en-sg/settings-preferences';
import type { Changes } from '@/localisation/tables/texts';

export const settingsPreferences = {
  brand_refresh: {
    app_preferences_screen: {
      permission_modal: {
        caption: '通知已關閉',
        description_text: '你的手機不會顯示 Ovra 的通知。請於手機設定中允許通知。',
        dismiss_cta: '暫時不要',
        settings_cta: '開啟設定',
      },
    },
    app_security_screen: { qr_code_label: '驗證器應用程式的二維碼' },
    close_account_screen: {
      checklist_section: { notice_cta: '結束賬戶須知' },
    },
  },
} satisfies Changes<typeof singapore>;
