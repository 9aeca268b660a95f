/*
 * Frames the interest dashboard and chooses what fills it: the dashboard itself, a loader, or a
 * message that interest isn't available. The offer needs both the feature to be enabled and the
 * customer to have a portfolio id. Without an offer, the account data tells whether that is final
 * or still to be waited for. The questions button follows the same offer.
 */
import { useParams } from '@/app/navigation/useParams';
import { InterestIncomeDrawing } from '@/assets/images/at/interest-income/interest_income_exclude';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { AccountGate } from '@/shared/account/AccountGate';
import { useAccountData } from '@/shared/account/useAccountData';
import { useInterestIncomeEnabled } from '@/shared/account/useInterestIncomeEnabled';
import { useAppSelector } from '@/store/hooks';
import { selectPortfolioId } from '@/store/trade-account/selectors';
import { FullScreenLoader } from '@/ui/feedback/Loader';
import { Screen } from '@/ui/wrappers/Screen';

import { FAQsCta } from './FAQsCta';
import { InterestIncomeDashboardContainer } from './InterestIncomeDashboardContainer';
import { InterestMessage } from './InterestMessage';

export function InterestIncomeDashboardScreen() {
  const params = useParams(ActRoutes.INTEREST_INCOME_DASHBOARD);
  const texts = useActTranslations().interest_income_dashboard_screen;
  const { isKnown } = useAccountData();
  const hasAccount = useAppSelector(selectPortfolioId) !== '';
  // The hook comes first in the `&&` so that it runs on every render; behind `hasAccount` it would
  // sometimes be skipped, which React forbids.
  const isOffered = useInterestIncomeEnabled() && hasAccount;
  // Exactly one of the three branches applies. An offer wins even while `isKnown` is false.
  return (
    <Screen
      product={ProductEnum.ACTIVE_TRADING}
      title={texts.title_text}
      RightComponent={isOffered && <FAQsCta screenName={ActRoutes.INTEREST_INCOME_DASHBOARD} />}
    >
      <AccountGate>
        {isOffered && (
          <InterestIncomeDashboardContainer isFetchTriggered={params?.isFetchTriggered} />
        )}
        {!isOffered && !isKnown && <FullScreenLoader />}
        {!isOffered && isKnown && (
          <InterestMessage
            picture={<InterestIncomeDrawing />}
            title={texts.unavailable_text}
            description={texts.unavailable_description_text}
          />
        )}
      </AccountGate>
    </Screen>
  );
}
