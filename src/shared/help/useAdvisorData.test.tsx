import { renderHook } from '@testing-library/react-native';

import { useAdvisorData } from './useAdvisorData';

let mockAccount: { advisors?: object; own?: string; plan?: string } = {};
jest.mock('@/store/hooks', () => ({ useAppSelector: (select: () => unknown) => select() }));
jest.mock('@/store/user/selectors', () => ({
  getAdvisorsMetaData: () => mockAccount.advisors,
  getMappedAdvisor: () => mockAccount.own,
  getUserPlan: () => mockAccount.plan,
}));

const advisors = {
  advisorDetails: {
    group: { name: 'Team', link: 'team' },
    tovar: { name: 'Elena', link: 'elena' },
    rachel: { name: 'Rachel', link: 'rachel' },
  },
  advisorToTiers: {
    GOLD: { advisor: 'rachel', link: 'gold' },
    DIAMOND: { advisor: 'gone', link: 'diamond' },
  },
  advisorToPublicPortfolios: {
    REIT: { advisor: 'rachel', link: 'reit' },
    PLOVA: { advisor: 'gone', link: 'plova' },
  },
};
const { group, tovar, rachel } = advisors.advisorDetails;

test.each<[string, typeof mockAccount, Parameters<typeof useAdvisorData>, object]>([
  ['one’s own adviser comes first', { own: 'rachel', plan: 'GOLD' }, ['REIT', true, true], rachel],
  ['the named one comes before the plan', { plan: 'GOLD' }, ['REIT', true, true], tovar],
  ['the plan brings its link', { plan: 'GOLD' }, ['REIT', true], { ...rachel, link: 'gold' }],
  ['a plan without its adviser', { plan: 'DIAMOND' }, ['REIT', true], { link: 'diamond' }],
  ['not personal', { own: 'tovar', plan: 'GOLD' }, ['REIT'], { ...rachel, link: 'reit' }],
  ['a portfolio without its adviser', {}, ['PLOVA'], group],
  ['no advisers at all', { advisors: undefined }, ['REIT', true], {}],
])('%s', (_, account, args, advisor) => {
  mockAccount = { advisors, ...account };
  expect(renderHook(() => useAdvisorData(...args)).result.current).toEqual(advisor);
});
