export const loadHomePages = () => import('./area');
