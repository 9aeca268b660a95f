import { MetaFlags } from '@/constants/flags';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import {
  getInvestmentDropdownOptions,
  getSourceDropdownOptions,
} from '@/funding/recurring/instructions/portfolioOptions';
import {
  getEgiroLinkedBankAccounts,
  getEgiroLinkingAndLinkedBankAccounts,
} from '@/funding/recurring/store/egiroSelectors';
import { useLocale } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { getDrawalablePlovaPortfolio, getPortfolios } from '@/store/portfolio/selectors';
import { selectAccountConfigFeature } from '@/store/user/selectors';

import type { Offer } from './setupChoice';
import { getPaymentMethods } from './source/getPaymentMethods';

/** The payment methods, bank accounts and portfolios that an instruction can be made of. */
export function useOffer(): Offer & { methods: ReturnType<typeof getPaymentMethods> } {
  const { appCountry, strings } = useLocale();
  const { isEgiroEnabled } = useEgiroEnabled();
  const isAutoInvesteGiroEnabled = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.AUTO_INVEST_EGIRO_FLOW),
  );
  const isEgiroBankAdded = useAppSelector(getEgiroLinkingAndLinkedBankAccounts).length > 0;
  const methods = getPaymentMethods({
    strings,
    isEgiroEnabled,
    isEgiroBankAdded,
    isAutoInvesteGiroEnabled: Boolean(isAutoInvesteGiroEnabled),
  });
  return {
    methods,
    isBankOffered: methods.some(({ key }) => key === 'BANK'),
    bankAccounts: useAppSelector(getEgiroLinkedBankAccounts),
    sources: getSourceDropdownOptions(useAppSelector(getDrawalablePlovaPortfolio)),
    destinations: getInvestmentDropdownOptions(useAppSelector(getPortfolios), appCountry),
  };
}
