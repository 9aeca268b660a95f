import { useAppSelector } from '@/store/hooks';
import type { Advisor as AdvisorRecord } from '@/store/user/records';
import { getAdvisorsMetaData, getMappedAdvisor, getUserPlan } from '@/store/user/selectors';

type Advisor = Partial<AdvisorRecord>;

const NOBODY: Advisor = {};

/** Whom a customer can ask. Not everybody has an adviser; the whole team answers as well. */
export function useAdvisorData(
  portfolioKey?: string,
  isPersonal = false,
  prefersNamed = false,
): Advisor {
  const advisors = useAppSelector(getAdvisorsMetaData);
  const own = useAppSelector(getMappedAdvisor);
  const plan = useAppSelector(getUserPlan);
  const details: Partial<Record<string, Advisor>> | undefined = advisors?.advisorDetails;
  if (!details) return NOBODY;
  if (isPersonal) {
    const named = details[own ?? ''] ?? (prefersNamed ? details.tovar : undefined);
    if (named) return named;
    const forPlan = prefersNamed ? undefined : advisors?.advisorToTiers?.[plan ?? ''];
    if (forPlan) return { ...details[forPlan.advisor], link: forPlan.link };
  }
  const forPortfolio = advisors?.advisorToPublicPortfolios?.[portfolioKey ?? ''];
  const advisor = forPortfolio && details[forPortfolio.advisor];
  return advisor ? { ...advisor, link: forPortfolio.link } : (details.group ?? NOBODY);
}
