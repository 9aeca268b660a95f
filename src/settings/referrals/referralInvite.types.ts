export interface ReferralInviteParams {
  /** Where the customer came from, for analytics. */
  source?: string;
}
