/**
 * Loads the developer tools; undefined in store builds. The bundler puts the build's setting in and leaves out the
 * branch that never runs, the import with all that lies behind it included. It sees that only where the setting is
 * written out: a constant of another file wouldn't do.
 */
export const devtools =
  process.env.EXPO_PUBLIC_STORE_BUILD === 'true' ? undefined : () => import('./area');
