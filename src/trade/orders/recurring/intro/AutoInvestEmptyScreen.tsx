import { ProductEnum } from '@/constants/products';
import { useActTranslations } from '@/localisation/context';
import { useStartSetup } from '@/trade/orders/recurring/useStartSetup';
import { addPackage } from '@/ui/testIds';

import { AutoInvestHelp } from './AutoInvestHelp';
import { IntroPage } from './IntroPage';
import { MostPopularSection } from './MostPopularSection';
import { WhyAutoInvest } from './WhyAutoInvest';

const testIds = addPackage({
  SETUP_NEW: 'recurring_buy_container_setup_new_cta',
  CONTAINER: 'rec_buy_empty_container',
  COLLECTION_CARD: 'collection_card',
  WHY_AUTO_INVEST_SECTION: 'why_auto_invest_section',
  FAQ_SECTION: 'faq_section',
  HOW_TO_SET_UP_SECTION: 'how_to_set_up_section',
});

/** Stands in for the list while there is no recurring buy. */
export function AutoInvestEmptyScreen() {
  const { title, experiment_button_text: label } = useActTranslations().recurring_buy_screen;
  const startSetup = useStartSetup();
  return (
    <IntroPage
      title={title}
      product={ProductEnum.ACTIVE_TRADING}
      testID={testIds.CONTAINER}
      button={{ label, testID: testIds.SETUP_NEW, onPress: () => startSetup() }}
    >
      <WhyAutoInvest testID={testIds.WHY_AUTO_INVEST_SECTION} />
      <MostPopularSection cardTestID={testIds.COLLECTION_CARD} />
      <AutoInvestHelp
        showReadyCta
        faqTestID={testIds.FAQ_SECTION}
        howToTestID={testIds.HOW_TO_SET_UP_SECTION}
      />
    </IntroPage>
  );
}
