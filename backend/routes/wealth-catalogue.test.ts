import type {
  Category,
  ContentReply,
  PastValues,
  TypeRecord,
} from '@/wealth/catalogue/store/records';
import { createBackend } from '@backend/index';
import { logIn } from '@backend/testing';

/** Percent a year, from the values of five years */
function growthOf(values: PastValues[string] = []) {
  const [first, last] = [values[0], values.at(-1)];
  return 100 * (((last?.value ?? 0) / (first?.value ?? 1)) ** (1 / 5) - 1);
}

const sumOf = (rows: readonly { percentage?: number; allocation?: number }[] = []) =>
  rows.reduce((sum, { percentage, allocation }) => sum + (percentage ?? allocation ?? 0), 0);

test.each(['mei', 'chloe'])(
  'each portfolio on offer says the same wherever it is shown (%s)',
  async (id) => {
    const app = await logIn(createBackend(), id);
    const { data } = (await app('PORTFOLIO_CONTENT_DATA')).body as ContentReply;
    const values = (await app('MONTHLY_PAST_RETURNS_API')).body as PastValues;
    const entries = data.flatMap(({ portfolios }) => portfolios ?? []);
    expect(entries.length).toBeGreaterThan(10);
    const types = entries.map(({ portfolioType }) => portfolioType).join(',');
    const { body } = await app('PORTFOLIOS_DATA_API', undefined, { query: { types } });
    const records = body as Record<string, TypeRecord>;
    for (const { portfolioType, pastReturn } of entries) {
      const record = records[portfolioType];
      for (const share of ['portfolioAssetAllocation', 'countriesData', 'sectorsData'] as const)
        expect(sumOf(record?.[share]?.[15])).toBeCloseTo(100);
      if (!pastReturn) continue;
      const shown = Number(/-?[\d.]+/.exec(pastReturn.value)?.[0]);
      const annual = record?.pastPerformance?.ovra?.[15]?.['annualized return'];
      expect(annual?.find(({ period }) => period === 5)?.returns).toBe(shown);
      expect(growthOf(values[portfolioType])).toBeCloseTo(shown);
    }
  },
);

test('each product line has a catalogue of its own', async () => {
  const app = await logIn(createBackend(), 'mei');
  const keysOf = async (wealthProductType: string) => {
    const { body } = await app('PORTFOLIO_CONTENT_DATA', undefined, {
      query: { wealthProductType },
    });
    return (body as { data: Category[] }).data.map(({ key }) => key);
  };
  expect(await keysOf('PLOVA')).toEqual(['flexi', 'guaranteed']);
  expect(await keysOf('MANAGED_PORTFOLIOS')).not.toContain('flexi');
});

test('a recommended basket is changed and reset, but never to shares that leave money over', async () => {
  const app = await logIn(createBackend(), 'mei');
  const send = async (body: object) => app('REC_DATA', body);
  const share = (portfolioType: string, allocationPercentage: number) => ({
    portfolioType,
    theme: null,
    allocationPercentage,
    isDisabled: false,
  });
  const change = (...portfolioAllocations: object[]) =>
    send({ portfolioAllocations, resetToRecommendedAllocation: false });
  expect((await change(share('CORE_GROWTH', 60))).status).toBe(400);
  expect((await change(share('CORE_GROWTH', 100))).body).toMatchObject({
    allocations: [{ portfolios: [{ allocationPercentage: 100 }] }],
    allocationUpdateWarningMessage: expect.any(String),
  });
  const { body } = await send({ resetToRecommendedAllocation: true });
  expect(body.allocations).toHaveLength(2);
  expect(body.allocationUpdateWarningMessage).toBeUndefined();
});
