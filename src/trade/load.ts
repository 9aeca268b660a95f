/**
 * Imports the area on demand; later calls share the loaded module.
 */
export const loadTrade = () => import('./area');
