(globalThis as any).afterEach = () => {};
const { createBackend } = await import('/tmp/rooms/w/backend/index');
const { logIn } = await import('/tmp/rooms/w/backend/testing');
const backend = createBackend();
const app = await logIn(backend, 'chloe');
const home = async () => (await app('COMMON_HOMEPAGE')).body.investments;
const ws: any[] = [];
for (const d of [23, 6, 1]) { ws.push(await home()); backend.clock.advance(`${d} days`); }
const before = await home();
const r = await app('CONFIRM_DEPOSIT', { amount: 3000, currency: 'HKD', transferType: 'WIRE_TRANSFER' }, { path: { portfolioId: '100201' } });
console.log(r.status);
backend.clock.advance('5 minutes');
const now = await home();
for (const k of ['cashManagement', 'managedPortfolios']) {
  console.log(k, before[k].currentWorth.value, now[k].currentWorth.value, ws.map((w) => (now[k].currentWorth.value - w[k].currentWorth.value).toFixed(2)), JSON.stringify(now[k].returns));
}
const b = backend.customer('chloe');
const app2 = await logIn(createBackend(), 'mei');
const { body } = await app2('FETCH_NOTIFICATIONS', undefined, { path: { page: '0', limit: '20' } });
console.log(body.slice(0, 4));
console.log((await app2('ACCOUNT_STATEMENTS')).body.slice(0, 3));
