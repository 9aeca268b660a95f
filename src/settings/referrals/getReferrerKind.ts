/** As analytics call somebody who has earned nothing yet, and everybody else. */
export const getReferrerKind = (isFreshReferral: boolean) =>
  isFreshReferral ? 'new_referrer' : 'experienced_referrer';
