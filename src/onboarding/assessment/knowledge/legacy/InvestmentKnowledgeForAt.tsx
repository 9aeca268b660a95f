/*
 * Draws the second page's single question, and the sheet that can cover it, for brokerage and
 * managed portfolios alike. useSecondPage holds the mode, the earlier answer, the sheet's state
 * and the actions; this component picks texts and buttons to go with them. KnowledgeForm gets the
 * question, the submit handler and renderSheet, through which the answers reach the sheet's
 * buttons.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useTranslations } from '@/localisation/context';
import { CriteriaText } from '@/onboarding/assessment/knowledge/CriteriaText';
import { KnowledgeForm } from '@/onboarding/assessment/knowledge/KnowledgeForm';
import type { SecondPageProps } from '@/onboarding/assessment/knowledge/knowledgeProps';
import type { Answers } from '@/onboarding/assessment/knowledge/knowledgeRules';
import {
  getNextTradeFields,
  getNextTradeValidations,
} from '@/onboarding/assessment/knowledge/questions/secondPageConfig';
import { InvestmentKnowledgeTestIds as ids } from '@/onboarding/assessment/knowledge/testIds';
import { useSecondPage } from '@/onboarding/assessment/knowledge/useSecondPage';
import { InfoPopup } from '@/ui/modals/InfoPopup';

import { inOlderLook } from './inOlderLook';
import { ModalFooter, type ModalFooterProps, SGWealthModalFooter } from './ModalFooter';
import { SubmitFooter } from './SubmitFooter';

/** The second page in the older design. */
export function InvestmentKnowledgeForAt(props: Omit<SecondPageProps, 'isFromDashboard'>) {
  const strings = useTranslations().new_user_onboarding.investment_knowledge_at_screen;
  const { goBack } = useAppNavigation();
  const page = useSecondPage(props, 'older');
  const { isTrade, closeSheet } = page;
  // Both footers take the same props, so the choice can be made once. The name needs its capital,
  // since JSX reads a lower-case tag as a built-in element.
  const Buttons = isTrade ? ModalFooter : SGWealthModalFooter;
  const disclaimers = strings.insufficient_criteria_disclaimer_text;

  // The order of the cases matters: insideStockDetails counts for the brokerage alone, because a
  // managed portfolio has returned before it is read.
  function getButtons(answers: Answers): ModalFooterProps {
    if (!isTrade)
      return {
        primaryButtonText: strings.review_questions_again,
        primaryButtonType: 'primary',
        primaryButtonAction: page.reviewAgain,
        secondaryButtonText: strings.explore_other_portfolios_text,
        secondaryButtonAction: page.navigateToSelectPortfolio,
      };
    // Inside the stock details the sheet offers no way to send the answers: one button closes it,
    // the other leaves the screen.
    if (props.insideStockDetails)
      return {
        primaryButtonText: strings.review_text,
        primaryButtonType: 'at-primary',
        primaryButtonAction: closeSheet,
        secondaryButtonText: strings.go_back_text,
        secondaryButtonAction: goBack,
      };
    return {
      primaryButtonText: strings.proceed_text,
      primaryButtonType: 'primary',
      // The answers come from the renderSheet call that drew this button, so what is sent matches
      // what the sheet was drawn for.
      primaryButtonAction: () => page.send(answers),
      secondaryButtonText: strings.go_back_text,
      // Despite sharing its text with the stock details' button, this one closes the sheet and
      // stays on the page.
      secondaryButtonAction: () => {
        closeSheet();
        page.log('MODAL_GO_BACK_CLICK');
      },
    };
  }

  const renderSheet = (answers: Answers) => (
    <InfoPopup
      visible={page.isSheetOpen}
      caption={strings.assessment_required}
      testID={ids.FORM_BOTTOMSHEET}
      onDismiss={closeSheet}
    >
      <CriteriaText
        text={isTrade ? disclaimers.ACTIVE_TRADING : disclaimers.WEALTH}
        onboardingEvent={page.onboardingEvent}
      />
      <Buttons {...getButtons(answers)} />
    </InfoPopup>
  );

  // Used by the brokerage only; a managed portfolio has a caption of its own, whatever
  // insideStockDetails says.
  const description = props.insideStockDetails ? undefined : strings.caption;
  return (
    <View testID={ids.FORM} style={{ flex: 1 }}>
      <KnowledgeForm
        testID={ids.FORM_SCROLLVIEW}
        caption={isTrade ? description : strings.wealth_caption_additional}
        isCaptionPlain={isTrade}
        questions={inOlderLook(getNextTradeFields(strings, page.mode.product, 'Caption1-Reg'))}
        validations={getNextTradeValidations(page.mode.product)}
        given={page.given}
        footer={props.footer ?? SubmitFooter}
        onSubmit={page.onSubmitHandler}
        renderSheet={renderSheet}
      />
    </View>
  );
}
