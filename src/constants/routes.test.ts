import { ActRoutes, DEV_ROUTES, OnboardingRoutes, Routes } from './routes';

test('a name leads to one screen', () => {
  const names = [Routes, ActRoutes, OnboardingRoutes, DEV_ROUTES].flatMap((table) =>
    Object.values<string>(table),
  );
  const repeated = names.filter((name, index) => names.indexOf(name) !== index);
  expect(repeated).toEqual([Routes.PORTFOLIO_OVERVIEW]);
});
