/** Every test account's address ends with it. */
export const STAFF_DOMAIN = process.env.EXPO_PUBLIC_STAFF_EMAIL_DOMAIN ?? 'demo.example';

export const toStaffEmail = (name: string) => `${name}@${STAFF_DOMAIN}`;
