/** What the phone is set to, such as "en-AU" or "zh-Hant-HK". */
export const getPhoneLocale = () => Intl.DateTimeFormat().resolvedOptions().locale;
