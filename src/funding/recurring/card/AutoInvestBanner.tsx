import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import {
  getActiveRecurringTransferList,
  getPrtfStandingInstructionList,
} from '@/funding/recurring/store/standingInstructionsSelectors';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_INTRO_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { AutoInvestCard } from '@/ui/surfaces/AutoInvestCard';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

const autoInvestBannerTestIDs = addPackage({
  BANNER_CONTAINER: 'auto_invest_banner_container',
  CARD: 'auto_invest_banner_card',
});

interface AutoInvestBannerProps {
  /** Without it, all that the customer has count. */
  portfolioId?: string | number;
  portfolioType?: string;
}

/** Leads to the list of recurring investments. */
export function AutoInvestBanner({ portfolioId, portfolioType }: AutoInvestBannerProps) {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const { main_text, description } =
    useTranslations().brand_refresh.auto_invest_screen.entry_screen;
  const instructions = useAppSelector((state) =>
    portfolioId === undefined
      ? getActiveRecurringTransferList(state)
      : getPrtfStandingInstructionList(state, portfolioId),
  );
  const open = () => {
    logAnalytics(AUTO_INVEST_INTRO_EVENTS.nudgeClick('portfolio_detail', portfolioType));
    navigation.navigate(Routes.AUTO_INVEST_LIST, { portfolioId });
  };
  return (
    <View
      testID={autoInvestBannerTestIDs.BANNER_CONTAINER}
      style={{ marginHorizontal: spacing.s4 }}
    >
      <AutoInvestCard
        testID={autoInvestBannerTestIDs.CARD}
        auto_invest_for_success_text={main_text}
        auto_invest_description_text={description}
        upcomingOrderCount={instructions.length}
        onCardPress={open}
      />
    </View>
  );
}
