export const loadWithdrawals = () => import('./area');
