import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppSelector } from '@/store/hooks';
import { selectIsUserVuvClient } from '@/store/user/selectors';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { RECOMMENDER_EVENTS } from '@/wealth/create/recommender/events';

import { ai_robot_blue } from './icons';

const testIds = addPackage({ CONTAINER: 'container' });

/** Leads to the mix that was recommended to the customer. Clients of a partner firm have their advisor. */
export function PortfolioAIBanner() {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const texts = useTranslations().grouped_portfolio_details_screen;
  const isPartnerClient = useAppSelector(selectIsUserVuvClient);
  if (isPartnerClient) return null;
  const open = () => {
    logAnalytics(RECOMMENDER_EVENTS.VIEW_PORTFOLIO_REC_CLICK());
    navigate(Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN, { isViewBasket: true });
  };
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      style={styles.strip}
      testID={testIds.CONTAINER}
      onPress={open}
    >
      <ZUIIcon source={ai_robot_blue} size={20} color="B07" />
      <ZUITextView variant="Sub3-Semi" color="B07" style={styles.text}>
        {texts.view_portfolio_ai}
      </ZUITextView>
      <ZUIIcon source={CaretRight} size={16} color="B07" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.W01,
  },
  text: { flex: 1 },
}));
