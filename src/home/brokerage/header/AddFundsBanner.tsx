import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { FIRST_INVESTMENT_URL } from '@/constants/links';
import { Routes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { HOME_HEADER_EVENTS } from '@/services/analytics/tradeHomeAnalytics';
import { useAddFundsNavigation } from '@/shared/funding/useAddFundsNavigation';
import { useAppSelector } from '@/store/hooks';
import { getIsAtOnboardingCompleted, selectHasUserAddedFunds } from '@/store/user/selectors';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

/** For accounts that are open and have never held money. */
export function AddFundsBanner() {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const texts = useActTranslations();
  const { add_funds_text, add_funds_now_cta } = texts.stock_details_screen.funding_nudge_modal;
  const addFunds = useAddFundsNavigation('homepage_banner');
  const isOpen = useAppSelector(getIsAtOnboardingCompleted);
  const hasAddedFunds = useAppSelector(selectHasUserAddedFunds);
  if (!isOpen || hasAddedFunds !== false) return null;
  return (
    <View style={styles.banner}>
      <ZUITextView variant="Body2-Reg">{add_funds_text}</ZUITextView>
      <View style={styles.actions}>
        <ZUIButton
          size="small"
          onPress={() => {
            logAnalytics(HOME_HEADER_EVENTS.addFundsCardClick());
            addFunds();
          }}
        >
          {add_funds_now_cta}
        </ZUIButton>
        <ZUITextButton
          size="small"
          onPress={() => {
            logAnalytics(HOME_HEADER_EVENTS.learnMoreClick());
            navigation.navigate(Routes.OVRA_WEB_VIEW, { url: FIRST_INVESTMENT_URL });
          }}
        >
          {texts.general.learn_more_cta}
        </ZUITextButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  banner: {
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
    marginBottom: spacing.s4,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
  actions: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4 },
}));
