export const loadRecurring = () => import('./area');
