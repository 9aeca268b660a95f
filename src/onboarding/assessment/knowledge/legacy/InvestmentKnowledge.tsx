/*
 * Draws the first page from one mode: useFirstPage works it out together with the earlier answers
 * and the submit handler, getFirstPage turns it into questions and validations, and KnowledgeForm
 * receives the lot.
 */
import { ProductEnum } from '@/constants/products';
import { useTranslations } from '@/localisation/context';
import { KnowledgeForm } from '@/onboarding/assessment/knowledge/KnowledgeForm';
import type { FirstPageProps } from '@/onboarding/assessment/knowledge/knowledgeProps';
import { getFirstPage } from '@/onboarding/assessment/knowledge/questions/firstPageConfig';
import { FIRST_PAGE_TEST_ID } from '@/onboarding/assessment/knowledge/testIds';
import { useFirstPage } from '@/onboarding/assessment/knowledge/useFirstPage';

import { inOlderLook } from './inOlderLook';

/**
 * Neither route nor isFromDashboard is among these props, so a submit goes down the hook's
 * onboarding path. That path never opens the hook's sheet, which is why none is drawn here.
 */
type InvestmentKnowledgeProps = Pick<
  FirstPageProps,
  'product' | 'submitAction' | 'isInsideDashboard' | 'navigateToKYCScreen' | 'footer'
>;

/** The first page in the older design. */
export function InvestmentKnowledge(props: InvestmentKnowledgeProps) {
  const strings = useTranslations().investment_knowledge_screen;
  const { mode, given, handleFinalSubmit } = useFirstPage(props);
  const { questions, validations } = getFirstPage(strings, mode);
  return (
    <KnowledgeForm
      testID={FIRST_PAGE_TEST_ID}
      caption={
        mode.product === ProductEnum.ACTIVE_TRADING ? strings.caption : strings.wealth_caption
      }
      questions={inOlderLook(questions)}
      validations={validations}
      given={given}
      footer={props.footer}
      onSubmit={handleFinalSubmit}
    />
  );
}
