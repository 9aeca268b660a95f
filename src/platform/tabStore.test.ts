const open = async () => (await import('./secrets.web')).secrets;

const listeners = new Map<string, () => void>();
const page = { hidden: false };
beforeEach(() => {
  jest.resetModules();
  page.hidden = false;
  Object.assign(globalThis, {
    document: page,
    addEventListener: (name: string, listener: () => void) => listeners.set(name, listener),
  });
});

const storeIn = (get: () => unknown) =>
  Object.defineProperty(globalThis, 'sessionStorage', { configurable: true, get });

test('a browser that refuses its storage has the page’s memory instead', async () => {
  storeIn(() => {
    throw new DOMException('The operation is insecure.', 'SecurityError');
  });
  const secrets = await open();
  secrets.set('accessToken', 'one');
  expect(secrets.get('accessToken')).toBe('one');
});

test.each([
  ['reloaded', 'keeps its session', 'one'],
  ['discarded in the background', 'keeps its session', 'one'],
  ['duplicated', 'leaves its session to the first one', ''],
])('a tab that is %s %s', async (way, _, token) => {
  const kept = new Map<string, string>();
  storeIn(() => ({
    getItem: (key: string) => kept.get(key) ?? null,
    setItem: (key: string, value: string) => kept.set(key, value),
    removeItem: (key: string) => kept.delete(key),
  }));
  (await open()).set('accessToken', 'one');
  if (way === 'reloaded') listeners.get('pagehide')?.();
  if (way === 'discarded in the background') {
    page.hidden = true;
    listeners.get('visibilitychange')?.();
  }
  jest.resetModules();
  expect((await open()).get('accessToken')).toBe(token);
});
