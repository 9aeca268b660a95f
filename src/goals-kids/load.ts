/**
 * Imports the area on demand; repeated calls share one module instance.
 */
export const loadGoals = () => import('./area');
