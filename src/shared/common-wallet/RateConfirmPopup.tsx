import { View } from 'react-native';

import { useSubmit } from '@/app/product/useSubmit';
import { MetaFlags } from '@/constants/flags';
import {
  GUARANTEED_PORTFOLIO_TYPES_HK,
  GuaranteedPortfolioFundingVariant,
} from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { PortfolioIcon } from '@/shared/portfolios/PortfolioIcon';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { fetchDepositBankDetails } from '@/store/portfolio/cashThunks';
import type { Portfolio } from '@/store/portfolio/records';
import { confirmCashRate } from '@/store/portfolio/thunks';
import { refreshAfterChange } from '@/store/user/accountThunks';
import { selectAccountConfigFeature } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ids = addPackage({
  ADD_FUNDS_CTA: 'fund_cta',
  TODAY_RATE_VALUE: 'today_rate_value',
  TERM_VALUE: 'term_value',
});

/** Time for this sheet to leave before the next step opens. */
const HANDOVER_DELAY = 300;

interface RateConfirmPopupProps {
  isVisible: boolean;
  /** May be null while it is hidden. */
  portfolio: Portfolio | null;
  variant: GuaranteedPortfolioFundingVariant;
  /** The rate was acknowledged. */
  onAddFunds: (portfolio: Portfolio) => void;
  onClose: () => void;
  /** Without it no other portfolio is offered. */
  onSelectAnotherPortfolio?: () => void;
}

/** Before money goes into a guaranteed portfolio, the customer acknowledges the rate of the day. */
export function RateConfirmPopup({
  isVisible,
  portfolio,
  variant,
  onAddFunds,
  onClose,
  onSelectAnotherPortfolio,
}: RateConfirmPopupProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTranslations().grouped_portfolio_details_screen.rate_confirm_popup;
  const { submit, isSubmitting } = useSubmit();
  const after = useDelay();
  const hasDirectFunding = useAppSelector((state) =>
    selectAccountConfigFeature(state, MetaFlags.TRANSFER_PLAN_B),
  );
  const details = portfolio?.guaranteedPortfolioDetails;
  if (!portfolio || !details) return null;

  const { id, type, name } = portfolio;
  const needsBankDetails =
    hasDirectFunding &&
    variant === GuaranteedPortfolioFundingVariant.PORTFOLIO_FUND &&
    GUARANTEED_PORTFOLIO_TYPES_HK.some((one) => one === type);

  const handleProceed = () =>
    submit<unknown>(
      (done, failed) => {
        dispatch(confirmCashRate(id, { acknowledgedRate: details.returnRate }, done, failed));
        if (needsBankDetails) dispatch(fetchDepositBankDetails(type, undefined, undefined, false));
      },
      {
        lookAt: null,
        onDone: () => {
          onClose();
          after(HANDOVER_DELAY, () => onAddFunds(portfolio));
        },
        onRefused: () => {
          onClose();
          showToast(texts.error_text, { type: 'error' });
          // A rate that has changed would be refused again and again.
          dispatch(refreshAfterChange({ showLoader: false, shouldUpdateAccountInfo: false }));
        },
      },
    );

  const rows = [
    {
      label: texts.rate_text,
      value: interpolate(texts.rate_value_text, { rate: details.returnRate }),
      testID: ids.TODAY_RATE_VALUE,
    },
    { label: texts.term_text, value: details.tenure, testID: ids.TERM_VALUE },
  ];
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={texts.title}
      showCloseBtn
      onDismiss={isSubmitting ? undefined : onClose}
    >
      <View style={styles.content}>
        <View style={[styles.card, styles.row]}>
          <PortfolioIcon id={id} size={20} round />
          <ZUITextView variant="Sub3-Semi" style={styles.wide}>
            {name}
          </ZUITextView>
        </View>
        <SummaryRows rows={rows} />
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.agreement}>
          {texts.agreement_text}
        </ZUITextView>
        <ZUIButton
          uppercase
          showLoader={isSubmitting}
          testID={ids.ADD_FUNDS_CTA}
          onPress={handleProceed}
        >
          {texts.proceed_cta}
        </ZUIButton>
        {onSelectAnotherPortfolio && (
          <ZUIButton
            uppercase
            size="medium"
            variant="outlined"
            disabled={isSubmitting}
            onPress={onSelectAnotherPortfolio}
          >
            {texts.another_portfolio_cta}
          </ZUIButton>
        )}
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ card, spacing }) => ({
  content: { gap: spacing.s3 },
  card: {
    ...card,
    gap: spacing.s3,
    padding: spacing.s4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  wide: { flex: 1 },
  agreement: { marginBottom: spacing.s2 },
}));
