import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useActTranslations } from '@/localisation/context';
import { addPackage } from '@/ui/testIds';

import { AutoInvestHelp } from './AutoInvestHelp';
import { IntroPage } from './IntroPage';
import { WhyAutoInvest } from './WhyAutoInvest';

const testIds = addPackage({
  CONTAINER: 'rec_buy_intro_container',
  LEARN_MORE_CTA: 'learn_more_cta',
  GO_BACK_CTA: 'go_back_cta',
});

/** For a customer who has the order form open already. */
export function RecurringBuyIntroScreen() {
  const navigation = useAppNavigation();
  const { back_to_buy } = useActTranslations().recurring_buy_screen;
  return (
    <IntroPage
      title="auto-invest"
      testID={testIds.CONTAINER}
      button={{ label: back_to_buy, testID: testIds.GO_BACK_CTA, onPress: navigation.goBack }}
    >
      <WhyAutoInvest />
      <AutoInvestHelp showReadyCta={false} faqTestID={testIds.LEARN_MORE_CTA} />
    </IntroPage>
  );
}
