import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

async function start(id: string) {
  const backend = createBackend();
  const app = await logIn(backend, id);
  const path = { portfolioId: backend.customer(id).brokeragePortfolioId ?? '' };
  return {
    backend,
    app,
    data: async () => (await app('GOAL_DATA', undefined, { path })).body,
    modify: (goal: object, isCheck: boolean) =>
      app('MODIFY_GOAL', goal, { method: 'PUT', path, query: { checkGoalOnTrack: `${isCheck}` } }),
    link: (link: boolean, ...tickers: object[]) =>
      app('UPDATE_INVESTMENTS', { link, ...path, tickers }, { path }),
    remove: (goalType: string) => app('DELETE_GOAL', { goalType }, { method: 'DELETE', path }),
  };
}

test('each template can be checked, saved and deleted as it stands', async () => {
  const { app, data, modify, remove } = await start('ava');
  const { goals, goalsMetaResponse } = (await app('GOAL_TEMPLATES')).body;
  expect(goals).toHaveLength(4);
  for (const goal of goals) {
    const { goalMeta } = goalsMetaResponse.find(
      ({ goalType }: { goalType: string }) => goalType === goal.type,
    );
    for (const { url } of goalMeta.goalRelatedNews) expect(await page(url)).toContain('<h1>');
    const checked = await modify(goal, true);
    expect(checked.body.goalTrackingDetails.goalTrackingStatus).toBe('ON_TRACK');
    expect((await data()).goals).toEqual([]);
    await modify({ ...goal, name: ' Mine ' }, false);
    expect((await data()).goals).toMatchObject([{ type: goal.type, name: 'Mine' }]);
    expect((await remove(goal.type)).status).toBe(200);
    expect((await remove(goal.type)).status).toBe(200);
  }
  async function page(url: string) {
    return (await createBackend().fetch(new Request(url))).text();
  }
});

test('a goal moves with prices and with what is linked to it', async () => {
  const { backend, data, link } = await start('olivia');
  const value = async () => Number((await data()).goalProjectionDetails[0].currentValue);
  const before = await data();
  const [{ historicalValues, goalProjectedValues, goalTrackingDetails }] =
    before.goalProjectionDetails;
  const now = await value();
  expect(historicalValues.at(-1).value).toBe(now);
  expect(goalProjectedValues[0].value).toBe(now);
  expect(goalProjectedValues.at(-1).value).toBeGreaterThan(before.goals[0].amount);
  expect(goalTrackingDetails).toMatchObject({ goalTrackingStatus: 'ON_TRACK' });

  backend.prices.set('CBA:AU', 1);
  expect(await value()).toBeLessThan(now - 5000);
  const bank = { symbol: 'CBA', country: 'AU' };
  await link(false, bank);
  const without = await value();
  await link(true, bank);
  await link(true, bank);
  expect(await value()).toBeCloseTo(without + 40, 2);
  expect((await data()).goals[0].securityIds).toHaveLength(4);
  expect((await link(true, { symbol: 'TSLA', country: 'US' })).status).toBe(400);
});

test.each([
  ['goal off track', 'OFF_TRACK', 'REVIEW'],
  ['goal nearly on track', 'INTERMEDIATE', 'INVEST'],
])('%s: what is suggested helps', async (situation, status, goalAction) => {
  const { backend, data, modify } = await start('olivia');
  backend.situation(situation, 'olivia');
  const { goals, goalProjectionDetails } = await data();
  const tracking = goalProjectionDetails[0].goalTrackingDetails;
  expect(tracking).toMatchObject({ goalTrackingStatus: status, goalAction });
  for (const change of [
    { amount: tracking.goalAmountToStayOnTrack },
    { monthlyInvestment: tracking.monthlyInvestmentToStayOnTrack },
    { duration: { unit: 'YEARS', value: tracking.durationInYearsToStayOnTrack } },
  ]) {
    const { body } = await modify({ ...goals[0], ...change }, true);
    expect(body.goalTrackingDetails.goalTrackingStatus).toBe('ON_TRACK');
  }
});

test('a deleted portfolio that its money brings back is for no deleted child', async () => {
  const { backend, app } = await start('mei');
  const path = { portfolioId: '100110' };
  const change = (body: object) => app('PORTFOLIO_URL', body, { method: 'PATCH', path });
  const tag = { childId: 'ella', childPortfolioGoal: 'EDUCATION', userCustomGoal: null };
  await change({ childPortfolioData: tag });
  await app('CONFIRM_DEPOSIT', { amount: 1000, currency: 'SGD', transferType: 'PAYNOW' }, { path });
  expect((await change({ hidden: true })).status).toBe(200);
  await app('GET_ALL_KIDS', undefined, { method: 'DELETE', path: { kidId: 'ella' } });
  backend.clock.advance('1 day');
  const ids = backend.possessions('mei').portfolios.map(({ id }) => id);
  expect(ids).toContain(100_110);
});
