import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { SENTRY_TRANSACTIONS } from '@/constants/names';
import { ActRoutes, Routes } from '@/constants/routes';
import type { PreWithdrawFundsParams } from '@/funding/withdrawals/managed/params';
import { WithdrawalReasonNudge } from '@/funding/withdrawals/shared/WithdrawalReasonNudge';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { addBreadcrumb } from '@/services/crashReporting';
import { endTransaction } from '@/services/tracing';
import { useAdvisorData } from '@/shared/help/useAdvisorData';
import { useAppDispatch } from '@/store/hooks';
import type { Portfolio } from '@/store/portfolio/records';
import { getIsLockedIn } from '@/store/portfolio/selectors';
import { setWithdrawalReason } from '@/store/portfolio/slice';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUIFormTextInput } from '@/ui/fields/ZUIFormTextInput';
import { ZUISingleSelectDropdown } from '@/ui/fields/ZUISingleSelectDropdown';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { AdditionalReasons, type SelectedReasons } from './AdditionalReasons';
import { AdvisorySection } from './AdvisorySection';
import { WITHDRAWAL_REASON_EVENTS as EVENTS } from './events';
import { StayInvested } from './StayInvested';
import { testIds } from './testIds';
import { useWithdrawalReasons } from './useWithdrawalReasons';

const OTHER = 'OTHER';

interface ReasonFormProps extends PreWithdrawFundsParams {
  portfolio: Portfolio;
}

export function ReasonForm({
  portfolio,
  isMaturityInstruction,
  maturityWithdrawalBankId,
  onBankChosen,
}: ReasonFormProps) {
  const { id: portfolioId, type } = portfolio;
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const { navigate, replace } = useAppNavigation();
  const {
    managed_withdrawal: texts,
    withdrawal_reason_screen: page,
    withdraw_funds_screen,
    bank_accounts,
  } = useTranslations();
  const { reasons, banner, hasFailed, retry } = useWithdrawalReasons(portfolioId);
  const { link, imageUrl } = useAdvisorData(portfolio.theme || type, true);
  const [reason, setReason] = useState('');
  const [description, setDescription] = useState('');
  const [feedback, setFeedback] = useState('');
  const [selected, setSelected] = useState<SelectedReasons>({});
  useEffect(() => endTransaction(SENTRY_TRANSACTIONS.WEALTH_PRE_WITHDRAWAL), []);

  const chosen = reasons?.[reason];
  const isOther = reason === OTHER;
  const isAnswered = isOther ? description.trim() !== '' : Boolean(reason);
  // Whoever can't be asked can still have their money.
  const canGoOn = isAnswered || (hasFailed && !reasons);

  const chooseReason = (value: string) => {
    setReason(value);
    logAnalytics(EVENTS.REASON_SELECT(portfolioId, value, type));
  };
  const withdraw = () => {
    const additionalReasons = (chosen?.additionalReasons ?? []).map(({ value }) => value);
    const data = {
      reason,
      description,
      feedback: isOther ? '' : feedback,
      additionalReasons: Object.keys(selected).filter(
        (value) => selected[value] && additionalReasons.includes(value),
      ),
    };
    dispatch(setWithdrawalReason({ portfolioId, data }));
    logAnalytics(EVENTS.WITHDRAW_CLICK(portfolioId, reason, type));
    addBreadcrumb(`Navigating to fund withdrawal screen with reason: ${reason}`, {
      portfolioId,
      portfolioType: type,
    });
    navigate(Routes.FUND_WITHDRAWAL, {
      withdraw: 'partial',
      id: portfolioId,
      isMaturityInstruction,
      maturityWithdrawalBankId,
      onBankChosen,
    });
  };
  // Once the term has ended, a new instruction would send the money at once.
  const canChangeBank =
    isMaturityInstruction && maturityWithdrawalBankId && getIsLockedIn(portfolio);
  const changeBank = () =>
    replace(ActRoutes.BANK_DETAILS, {
      isSelectionMode: true,
      isMaturityInstruction,
      maturityWithdrawalBankId,
      onBankChosen,
      portfolioId,
    });
  const openSuggestions = () =>
    navigate(Routes.LOWER_RISK_PORTFOLIOS, {
      portfolioId,
      portfolioTypeList: banner?.portfolioTypeList,
      withdrawalReason: reason,
    });

  return (
    <>
      <KeyboardHandledScrollView contentContainerStyle={styles.page}>
        <View testID={testIds.HEADING_SECTION} style={styles.heading}>
          <ZUITextView role="heading" testID={testIds.HEADING} variant="Price4-Reg">
            {page.title}
          </ZUITextView>
          <ZUITextView color="B03">{page.description}</ZUITextView>
          {canChangeBank && (
            <ZUITextButton containerStyle={styles.link} onPress={changeBank}>
              {bank_accounts.change_maturity_bank_cta}
            </ZUITextButton>
          )}
        </View>
        {reasons ? (
          <View testID={testIds.WITHDRAWAL_REASON_SECTION} style={styles.section}>
            <ZUISingleSelectDropdown
              label={texts.reason_label}
              placeholder={texts.reason_placeholder}
              menuItems={Object.entries(reasons).map(([value, { label }]) => ({ value, label }))}
              value={reason}
              testID={testIds.WITHDRAWAL_REASONS}
              onChange={chooseReason}
            />
            <AdditionalReasons
              {...chosen}
              selected={selected}
              onToggle={(value) => setSelected((last) => ({ ...last, [value]: !last[value] }))}
            />
            {isOther && (
              <ZUIFormTextInput
                multiline
                label={texts.description_label}
                placeholder={page.other_reason_placeholder}
                value={description}
                testID={testIds.OTHER_REASON}
                onChange={setDescription}
              />
            )}
            {reason && !isOther ? (
              <ZUIFormTextInput
                multiline
                label={texts.feedback_label}
                placeholder={page.other_reason_placeholder}
                value={feedback}
                testID={testIds.FEEDBACK_INPUT}
                onChange={setFeedback}
              />
            ) : null}
          </View>
        ) : hasFailed ? (
          <LoadFailed compact onRetry={retry} />
        ) : (
          <Loader />
        )}
        {/* What is locked in can't move to another portfolio either. */}
        {banner?.type === 'CROSS_SELL_BANNER' && reason && !isMaturityInstruction ? (
          <WithdrawalReasonNudge banner={banner} onPress={openSuggestions} />
        ) : null}
        {link && (
          <AdvisorySection
            imageUrl={imageUrl}
            onPress={() => navigate(Routes.CALENDLY_WEBVIEW, { url: link })}
          />
        )}
        <StayInvested portfolioId={portfolioId} />
      </KeyboardHandledScrollView>
      <ActionBar>
        <ZUIButton
          testID={testIds.WITHDRAW_CTA}
          disabled={!canGoOn}
          containerStyle={styles.button}
          onPress={withdraw}
        >
          {withdraw_funds_screen.submit_cta}
        </ZUIButton>
      </ActionBar>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { gap: spacing.s6, paddingHorizontal: spacing.s4, paddingVertical: spacing.s6 },
  heading: { gap: spacing.s2 },
  link: { alignSelf: 'flex-start' },
  section: { gap: spacing.s4 },
  button: { flex: 1 },
}));
