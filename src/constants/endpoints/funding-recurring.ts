export const fundingRecurring = {
  MANDATE_BANKS: '/mandates/banks',
  MANDATE_CREATION: '/mandates',
  MANDATE_STATUS: '/mandates/{{mandateId}}/status',
  EGIRO_COLLECTION_INITIATE: '/mandates/collections',
  TRADE_EGIRO_COLLECTION_INITIATE: '/mandates/collections',
  STANDING_INSTRUCTIONS: '/standing-instructions',
  ACCOUNT_TRANSFER_PLAN: '/account/transfer-plan',
  TRANSFER_PLANS: '/transfer-plans',
  TRANSFER_PLAN: '/transfer-plans/{{planId}}',
  TRANSFER_SUMMARIES: '/transfer-plans/{{planId}}/summaries',
  TRANSFER_SUMMARY: '/transfer-plans/{{planId}}/summaries/{{summaryId}}',
} as const;
