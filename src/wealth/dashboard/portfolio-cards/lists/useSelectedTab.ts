/*
 * Holds which tab of a list is open, seeded from the route's tab parameter and changed by presses.
 * A parameter that readTabParameter reads differently is written back to the route.
 */
import { useEffect, useState } from 'react';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import type { PortfolioGroup } from '@/store/portfolio/records';

import { getInitialTab, readTabParameter, type Tab } from './tabs';

/** The customer's choice counts until a link names another tab: the list outlives a visit. */
export function useSelectedTab(
  tabs: readonly Tab[],
  group: PortfolioGroup | undefined,
  canLeadWithGuaranteed: boolean,
) {
  const { setParams } = useAppNavigation();
  const { tab } = useParams(Routes.PORTFOLIO_CARDS, Routes.MANAGED_PORTFOLIOS);
  const wanted = readTabParameter(tab);
  useEffect(() => {
    if (wanted !== tab) setParams({ tab: wanted });
  }, [wanted, tab, setParams]);

  const opening = { wanted, index: getInitialTab(tabs, group, wanted, canLeadWithGuaranteed) };
  const [choice, setChoice] = useState(opening);
  // Setting state while rendering restarts the render before children see the old tab. A new tab
  // in the link reopens there; a link that no longer names one keeps the index.
  if (choice.wanted !== wanted) setChoice(wanted ? opening : { ...choice, wanted });
  const select = (index: number) => setChoice({ wanted, index });
  return [choice.index < tabs.length ? choice.index : 0, select] as const;
}
