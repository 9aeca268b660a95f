import { ProductEnum } from '@/constants/products';

import { AdditionalInvestmentKnowledgeContainer } from './AdditionalInvestmentKnowledgeContainer';
import { InvestmentKnowledgeContainer } from './InvestmentKnowledgeContainer';
import type { FirstPageProps, SecondPageProps } from './knowledgeProps';

// A managed portfolio that holds listed complex products needs the brokerage's review.
const review = { isWealthCAR: true, product: ProductEnum.ACTIVE_TRADING };

export function WealthInvestmentKnowledgeContainer(props: FirstPageProps) {
  return <InvestmentKnowledgeContainer {...review} {...props} />;
}

/** @public */
export function WealthAdditionalInvestmentKnowledgeContainer(props: SecondPageProps) {
  return <AdditionalInvestmentKnowledgeContainer {...review} {...props} />;
}
