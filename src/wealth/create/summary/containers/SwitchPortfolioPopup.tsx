import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { Question, type QuestionProps } from '@/wealth/create/summary/Question';
import { ThemePortfolioDataTestIDs } from '@/wealth/information/forecast/testIds';

import { Points } from './Points';

/** Says what changes when a theme becomes a mix of the customer's own. */
export function SwitchPortfolioPopup(props: QuestionProps) {
  const texts = useTranslations().portfolio_data_screen.switch_portfolio_popup;
  return (
    <Question {...props} texts={texts} testID={ThemePortfolioDataTestIDs.CUSTOM_POPUP}>
      <Points
        icon={ArrowRight}
        texts={[
          texts.description_text_first,
          texts.description_text_second,
          texts.description_text_third,
          texts.description_text_fourth,
        ]}
      />
    </Question>
  );
}
