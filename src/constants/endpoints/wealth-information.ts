export const wealthInformation = {
  MONTHLY_PAST_RETURNS_API: '/catalogue/returns/monthly',
  PAST_RETURNS: '/catalogue/returns',
} as const;
