import type { WorldOptions } from './world';

/** Of a world for tests: a Wednesday with New York open, and time stands still until it is moved. */
export const defaults: WorldOptions = {
  seed: 1,
  now: '2026-03-04T15:00:00Z',
  running: false,
  hours: 'real',
  password: 'Ovra-demo-26',
  code: '1234',
  address: 'http://localhost',
  appAddress: 'http://localhost',
};

/** Of a world for people: what the environment names, and the computer's time. */
export function settingsOf(
  environment: NodeJS.ProcessEnv,
): Omit<WorldOptions, 'address' | 'appAddress'> {
  const { SEED, NOW, HOURS, DEMO_PASSWORD, DEMO_CODE } = environment;
  return {
    seed: Number(SEED || defaults.seed),
    now: NOW || undefined,
    running: true,
    hours: HOURS === 'real' ? 'real' : 'always',
    password: DEMO_PASSWORD || defaults.password,
    code: DEMO_CODE || defaults.code,
  };
}
