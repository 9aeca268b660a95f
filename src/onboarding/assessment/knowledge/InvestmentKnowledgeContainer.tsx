import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { RiskModal } from '@/onboarding/assessment/options/RiskModal';

import { FailSheet } from './FailSheet';
import { KnowledgeForm } from './KnowledgeForm';
import type { FirstPageProps } from './knowledgeProps';
import { getFirstPage } from './questions/firstPageConfig';
import { FIRST_PAGE_TEST_ID } from './testIds';
import { useFirstPage } from './useFirstPage';

/** Asks whether education, work or earlier trades qualify the customer for complex products. */
export function InvestmentKnowledgeContainer(props: FirstPageProps) {
  const { investment_knowledge_screen_new: strings } = useTranslations();
  const { navigate } = useAppNavigation();
  const { mode, given, handleFinalSubmit, isSheetOpen, closeSheet } = useFirstPage(props);
  const caption =
    mode.product === ProductEnum.ACTIVE_TRADING ? strings.caption : strings.wealth_caption;
  const navToDiscover = () => {
    closeSheet();
    navigate(ActRoutes.DISCOVER);
  };
  return (
    <>
      <KnowledgeForm
        {...getFirstPage(strings, mode)}
        testID={FIRST_PAGE_TEST_ID}
        heading={strings.screen_caption}
        caption={mode.region === COUNTRIES.HK ? undefined : caption}
        given={given}
        footer={props.footer}
        onSubmit={handleFinalSubmit}
      />
      {mode.isOptionFlow ? (
        <RiskModal
          isCarFlow
          isVisible={isSheetOpen}
          redoPress={closeSheet}
          explorePress={navToDiscover}
          onDismiss={closeSheet}
        />
      ) : (
        <FailSheet
          isVisible={isSheetOpen}
          title={strings.assessment_required}
          text={strings.insufficient_criteria_disclaimer_cka_text}
          primaryButtonText={strings.review_questions_again}
          primaryButtonAction={closeSheet}
          onDismiss={closeSheet}
        />
      )}
    </>
  );
}
