/*
 * Puts the opt-in page in the trading frame with its title and the questions button, which is
 * given this route's name so that its events can be told from the dashboard's; loading and failure
 * are left to the container.
 */
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { Screen } from '@/ui/wrappers/Screen';

import { FAQsCta } from './FAQsCta';
import { InterestIncomeDetailsContainer } from './InterestIncomeDetailsContainer';

export function InterestIncomeDetailsScreen() {
  const { title_text } = useActTranslations().interest_income_details_screen;
  return (
    <Screen
      product={ProductEnum.ACTIVE_TRADING}
      title={title_text}
      RightComponent={<FAQsCta screenName={ActRoutes.INTEREST_INCOME_DETAILS} />}
    >
      <InterestIncomeDetailsContainer />
    </Screen>
  );
}
