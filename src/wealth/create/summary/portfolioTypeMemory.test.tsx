/*
 * Checks the remembered portfolio types and risk assessments by writing and reading them through
 * the key-value storage.
 */
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { deleteStoredCustomerData } from '@/store/account/storedCustomerData';

import {
  getPortfolioType,
  getPreviousPortfolioType,
  getRiskAssessment,
  setPreviousPortfolioType,
  setRiskAssessment,
} from './portfolioTypeMemory';

const type = 'GLOBAL_EQUITY_100';
/**
 * The third read names no type, so it depends on the current type that `setRiskAssessment` stored.
 */
const everything = () =>
  Promise.all([
    getPortfolioType(),
    getPreviousPortfolioType(),
    getRiskAssessment(),
    getRiskAssessment(type),
  ]);

test('an assessment makes its type the current one, and nothing outlives the customer', async () => {
  const assessment = { type, goalPeriod: 12 };
  await setPreviousPortfolioType('REIT');
  await setRiskAssessment(type, assessment);
  expect(await everything()).toEqual([type, 'REIT', assessment, assessment]);

  await deleteStoredCustomerData();
  expect(await everything()).toEqual([undefined, undefined, undefined, undefined]);
});

// Empty text, broken JSON, and JSON that parses to null or to a number all come back as undefined.
test.each(['', '{"type":', 'null', '12'])('the stored text %j is no assessment', async (text) => {
  keyValueStorage.setString(type, text);
  expect(await getRiskAssessment(type)).toBeUndefined();
});
