/**
 * Imports the dashboard's screens on demand, as one module that later calls share.
 */
export const loadWealthDashboard = () => import('./area');
