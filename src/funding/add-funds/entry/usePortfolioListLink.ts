import { MetaFlags } from '@/constants/flags';
import { GotoLinks } from '@/constants/links';
import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { getIsGuaranteedPortfolio, getIsPlovaPortfolio } from '@/utils/portfolios';

/** The link to the list in which a portfolio of this type stands. */
export function usePortfolioListLink(type?: string) {
  const { isSG } = useProductAndCountry();
  const hasCashPages = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.CM_CARDS_RESKIN),
  );
  if (!getIsPlovaPortfolio(type)) return GotoLinks.managedPortfolio;
  if (!isSG || !hasCashPages) return GotoLinks.cashManagement;
  return getIsGuaranteedPortfolio(type)
    ? GotoLinks.cashManagementGuaranteed
    : GotoLinks.cashManagementFlexi;
}
