import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { KeyboardSpace } from '@/ui/modals/KeyboardSpace';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { AddFundFooter } from './AddFundFooter';
import { useTransferPlan } from './useTransferPlan';

/** One amount for the whole basket, before the way to pay it is chosen. */
export function AddFundTransferPlan() {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const { previousScreen, sourceScreen } = useParams(Routes.ADD_FUND_TRANSFER_PLAN);
  const { add_fund_transfer_plan: texts, add_funds_screen } = useTranslations();
  const { amount, content } = useTransferPlan({ hideHeading: true });

  function leave() {
    if (previousScreen !== Routes.PORTFOLIO_RECOMMENDER_RESULTS_SCREEN) return navigation.goBack();
    dispatch(refreshAfterChange({ popupMessage: add_funds_screen.basket_added_sucessfully }));
    navigation.navigate(Routes.DASHBOARD);
  }
  useBackHandler(() => {
    leave();
    return true;
  });
  const next = () =>
    navigation.navigate(Routes.ADD_FUNDS, {
      portfolioId: '',
      previousScreen,
      sourceScreen,
      isAIflow: true,
      amount,
    });

  return (
    <KeyboardSpace style={styles.page}>
      <AnimatedBarWrapper
        showBackButton
        product={null}
        title={texts.transfer_plan_text}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
        onBackPress={leave}
      >
        {content}
      </AnimatedBarWrapper>
      <AddFundFooter
        primaryText={texts.footer.next_cta}
        secondaryText={texts.footer.complete_later_cta}
        primaryDisabled={!amount}
        onPrimaryPress={next}
        onSecondaryPress={leave}
      />
    </KeyboardSpace>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { padding: spacing.s4 },
}));
