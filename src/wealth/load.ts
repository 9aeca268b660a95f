/**
 * Imports the area on demand; later calls resolve to the same module.
 */
export const loadWealth = () => import('./area');
