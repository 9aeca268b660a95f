import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { useTranslations } from '@/localisation/context';
import { AUTO_INVEST_INTRO_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { AutoInvestCard } from '@/ui/surfaces/AutoInvestCard';
import { addPackage } from '@/ui/testIds';
import { useTheme } from '@/ui/theme/useTheme';

export const autoInvestBannerTestIDs = addPackage({
  BANNER_CONTAINER: 'auto_invest_banner_container',
  CARD: 'auto_invest_banner_card',
});

interface AutoInvestBannerProps {
  portfolioId?: string | number;
  portfolioType?: string;
  instructions: StandingInstruction[];
}

/** Leads to the list of recurring investments. */
export function AutoInvestBanner({
  portfolioId,
  portfolioType,
  instructions,
}: AutoInvestBannerProps) {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const { main_text, description } =
    useTranslations().brand_refresh.auto_invest_screen.entry_screen;
  const open = () => {
    const isFromPortfolio = instructions.some(
      ({ fromPortfolio }) => String(fromPortfolio.id) === String(portfolioId),
    );
    logAnalytics(AUTO_INVEST_INTRO_EVENTS.nudgeClick('portfolio_detail', portfolioType));
    navigation.navigate(Routes.AUTO_INVEST_LIST, { isFromPortfolio, portfolioId });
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
