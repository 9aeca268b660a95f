/*
 * Checks the updates that the two knowledge pages send, from plain objects without a store or
 * screen. Each case hands a mode, the stored records and the new answers to an update builder,
 * then compares the step or the records that come back. The modes below are the base cases, and
 * single cases spread extra flags over them.
 */
import { COUNTRIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';

import { getFirstPageUpdate, getSecondPageUpdate, type Mode } from './knowledgeRules';

const trade: Mode = { region: COUNTRIES.SG, product: ProductEnum.ACTIVE_TRADING };
const wealth: Mode = { region: COUNTRIES.SG, product: ProductEnum.WEALTH };
const hongKong: Mode = { region: COUNTRIES.HK, product: ProductEnum.WEALTH };

// The fourth case sets both isWealthCAR and PORTFOLIO_AI and still ends carTest, because the step
// rule asks about the account review before it looks at the flow. Hong Kong's mode has the WEALTH
// product too, but that check needs Singapore, so it ends investmentKnowledge.
test.each<[string, Mode, string]>([
  ['investmentKnowledge', trade, 'investmentKnowledgeCar'],
  ['ckaTest', { ...wealth, flowType: 'DIY' }, 'investmentKnowledgeV2'],
  ['portfolioAICkaTest', { ...wealth, flowType: 'PORTFOLIO_AI' }, 'investmentKnowledgeV2'],
  ['carTest', { ...trade, isWealthCAR: true, flowType: 'PORTFOLIO_AI' }, 'investmentKnowledgeCar'],
  ['optionsAssessment', { ...trade, isOptionFlow: true }, 'investmentKnowledgeCar'],
  ['investmentKnowledge', hongKong, 'investmentKnowledge'],
])('the first page ends "%s" for %j', (step, mode, record) => {
  const update = getFirstPageUpdate(mode, { targetAmount: 5 }, { answer: true });
  expect(update.currentStep).toBe(step);
  expect(update.financialAssessment).toEqual({ targetAmount: 5, [record]: { answer: true } });
});

const second = { isCarSecondScreeningPassed: true };

test.each([
  [false, second],
  [true, undefined],
])('answered again with %s, the first page replaces its record', (answer, older) => {
  const answers = { isCarFirstScreeningPassed: answer };
  const stored = { investmentKnowledgeCar: second, investmentKnowledgeForAt: second };
  // After a yes the older record is left out of the update. The table writes that as undefined,
  // which toEqual treats like a missing key.
  expect(getFirstPageUpdate(trade, stored, answers).financialAssessment).toEqual({
    investmentKnowledgeCar: answers,
    investmentKnowledgeForAt: older,
  });
});

const first = { isCarFirstScreeningPassed: false };

// With false both answers share investmentKnowledgeCar, so the first must be merged in. With true
// the second gets its own record and the first stays untouched.
test.each([
  [false, { investmentKnowledgeCar: { ...first, ...second } }],
  [true, { investmentKnowledgeCar: first, investmentKnowledgeForAt: second }],
])('the second page keeps the first answer (older: %s)', (isOlder, sent) => {
  const update = getSecondPageUpdate(trade, { investmentKnowledgeCar: first }, second, isOlder);
  expect(update.financialAssessment).toEqual(sent);
});
