/*
 * Confirms the opt-in and leads on to the dashboard. The status of the balance chooses the title
 * and description, and the thresholds are filled in only for those who aren't earning yet. The
 * single button leaves this screen before it opens the dashboard.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { ProductEnum } from '@/constants/products';
import { ActRoutes } from '@/constants/routes';
import { NotOptedUserStatusEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelButton } from '@/ui/press/ZelButton';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { InterestMessage } from './InterestMessage';
import { THRESHOLD_VALUES } from './interestRules';
import { useSettledUsdBalance } from './useSettledUsdBalance';

/**
 * `bottom` isn't among the edges, so the wrapper is asked for no inset below the action bar.
 */
export const InterestIncomeSuccessScreen = () => (
  <ScreenWrapper edges={['top', 'left', 'right']} product={ProductEnum.ACTIVE_TRADING}>
    <InterestIncomeSuccessContainer />
  </ScreenWrapper>
);

/** It says that interest is being earned only to those whose balance earns some. */
function InterestIncomeSuccessContainer() {
  const navigation = useAppNavigation();
  const texts = useActTranslations().interest_income_details_screen;
  const isEarning = useSettledUsdBalance().status === NotOptedUserStatusEnum.HAS_FUNDS;

  // The order matters. The stack of dashboard and success shrinks to the dashboard, where
  // `navigate` then stays; home and success become home, with the dashboard opened on top. Without
  // `goBack` this screen could remain in the stack, and Back from the dashboard could return to
  // it.
  const openDashboard = () => {
    // `navigate` finds the dashboard if the opt-in began there, and starts its load.
    navigation.goBack();
    navigation.navigate(ActRoutes.INTEREST_INCOME_DASHBOARD);
  };

  return (
    <>
      <InterestMessage
        picture={<TradeSuccessDrawing />}
        title={isEarning ? texts.success_text : texts.opted_in_text}
        description={
          isEarning
            ? texts.success_description_text
            : interpolate(texts.opted_in_description_text, THRESHOLD_VALUES)
        }
      />
      <ActionBar>
        <View style={{ flex: 1 }}>
          <ZelButton onPress={openDashboard}>{texts.dashboard_cta}</ZelButton>
        </View>
      </ActionBar>
    </>
  );
}
