import { useTranslations } from '@/localisation/context';

import { FailSheet } from './FailSheet';
import { KnowledgeForm } from './KnowledgeForm';
import type { SecondPageProps } from './knowledgeProps';
import type { Answers } from './knowledgeRules';
import { getNextTradeFields, getNextTradeValidations } from './questions/secondPageConfig';
import { InvestmentKnowledgeTestIds } from './testIds';
import { useSecondPage } from './useSecondPage';

/** The second way to qualify: a tutorial with a test. */
export function AdditionalInvestmentKnowledgeContainer(props: SecondPageProps) {
  const strings = useTranslations().investment_knowledge_screen_new;
  const page = useSecondPage(props, 'newer');
  const { product, isWealthCAR } = page.mode;
  // Of what opens these pages on their own, only a mix waits for a pass. It can do without what needs it.
  const isForMix = Boolean(props.isFromDashboard && props.route?.params?.onSubmit);
  const config = page.isTrade
    ? {
        desc: strings.trade_caption_additional,
        disclaimer: strings.insufficient_criteria_disclaimer_text.ACTIVE_TRADING,
        secondaryButtonText: strings.go_back_text,
        modalSecondaryButtonAction: page.send,
      }
    : {
        desc: strings.wealth_caption_additional,
        disclaimer: isForMix
          ? strings.insufficient_criteria_mix_text
          : strings.insufficient_criteria_disclaimer_text.WEALTH,
        secondaryButtonText: strings.explore_other_portfolios_text,
        modalSecondaryButtonAction: page.navigateToSelectPortfolio,
      };
  const hasOtherWay = !isWealthCAR && !props.isFromDashboard;

  const renderSheet = (answers: Answers) => (
    <FailSheet
      isVisible={page.isSheetOpen}
      title={isWealthCAR ? strings.before_you_invest_text : strings.assessment_required}
      text={
        isWealthCAR ? strings.insufficient_criteria_disclaimer_protected_text : config.disclaimer
      }
      onboardingEvent={page.onboardingEvent}
      primaryButtonText={strings.review_questions_again}
      primaryButtonAction={() => {
        page.reviewAgain();
        if (page.onboardingEvent) page.log('MODAL_PROCEED_CLICK');
      }}
      secondaryButtonText={config.secondaryButtonText}
      secondaryButtonAction={
        hasOtherWay ? () => config.modalSecondaryButtonAction(answers) : undefined
      }
      onDismiss={page.closeSheet}
    />
  );

  return (
    <KnowledgeForm
      testID={InvestmentKnowledgeTestIds.FORM_SCROLLVIEW}
      heading={strings.screen_caption}
      caption={isWealthCAR ? strings.car_additional_for_wealth : config.desc}
      questions={getNextTradeFields(strings, product)}
      validations={getNextTradeValidations(product)}
      given={page.given}
      footer={props.footer}
      onSubmit={page.onSubmitHandler}
      renderSheet={renderSheet}
    />
  );
}
