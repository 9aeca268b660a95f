/**
 * The return on all the money that earned it: what is still invested, and what was taken out since the period began.
 * Who has taken out more than they put in before that has no base for a percentage.
 */
export function getReturnPercentage(amount: number, invested: number, takenOut = 0) {
  const base = invested + takenOut;
  return base > 0 ? (amount / base) * 100 : undefined;
}
