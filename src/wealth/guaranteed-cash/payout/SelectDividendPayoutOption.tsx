import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useOnFocus } from '@/app/navigation/useOnFocus';
import { DIVIDEND_OPTIONS, type DividendOption } from '@/constants/portfolios';
import { Routes } from '@/constants/routes';
import { useLocale } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { selectPayoutBank } from '@/shared/funding/payoutBank';
import { useVerifiedUpdate } from '@/shared/verification/useVerifiedUpdate';
import { getStore } from '@/store/access';
import { fetchBankDetail, retrieveBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { useDelay } from '@/ui/hooks/useDelay';
import { addPackage } from '@/ui/testIds';
import { getIsIncomePortfolio } from '@/utils/portfolios';
import type { ChangingSectionProps } from '@/wealth/dashboard/portfolio-details/screen/sectionProps';
import { PREFERENCE_EVENTS } from '@/wealth/dashboard/portfolio-screens/composition/events';

import { ConfirmationPopup } from './ConfirmationPopup';
import { PAYOUT_EVENTS } from './events';
import { PayoutBankCard } from './PayoutBankCard';
import { PayoutBankSheet } from './PayoutBankSheet';
import { PayoutPopup } from './PayoutPopup';
import { SelectDividendOptionCard } from './SelectDividendOptionCard';
import { useBankScreens } from './useBankScreens';

const testIds = addPackage({
  DENIED_POPUP: 'payout_denied_popup',
  CONFIRMATION_POPUP: 'payout_confirmation_popup',
});

const { REINVEST, PAYOUT } = DIVIDEND_OPTIONS;

/** Time for the confirmation to leave. */
const BANK_STEP_DELAY = 500;

/** Only a bank that is chosen for a switch leads on to it; closing the sheet gives the switch up. */
type Sheet = 'denied' | 'confirmation' | 'bank' | 'bankForSwitch';

/** Whether a portfolio's dividends are reinvested or paid out, and the way from one to the other. */
export function SelectDividendPayoutOption({
  portfolio,
  onFetchPortfolioSuccess,
}: ChangingSectionProps) {
  const { id, type, dividendOption, eligibilityForCashPayout: eligibility } = portfolio;
  const dispatch = useAppDispatch();
  const { appCountry, strings } = useLocale();
  const { isSG } = useProductAndCountry();
  const { navigate } = useAppNavigation();
  const payoutBank = useAppSelector((state) => selectPayoutBank(state, id));
  const { hasBanks, openBankScreens } = useBankScreens(id);
  const { update, isUpdating, otpStep } = useVerifiedUpdate(id);
  const after = useDelay();
  const [sheet, setSheet] = useState<Sheet>();
  const [chosen, setChosen] = useState<DividendOption>();
  const isAtBankStep = useRef(false);
  const close = () => setSheet(undefined);

  // Where dividends are paid out, the bank's link asks for the accounts.
  const isPaidOut = dividendOption === PAYOUT;
  useEffect(() => {
    if (!isPaidOut) dispatch(fetchBankDetail());
  }, [dispatch, isPaidOut]);

  const verifyAndSwitch = (option: DividendOption) =>
    update({ dividendOption: option }, () => {
      onFetchPortfolioSuccess();
      logAnalytics(PREFERENCE_EVENTS.confirm(portfolio));
    });
  useOnFocus(() => {
    if (!isAtBankStep.current) return;
    isAtBankStep.current = false;
    const goOn = () => selectPayoutBank(getStore().getState(), id) && verifyAndSwitch(PAYOUT);
    // The bank screens go back before the list that they changed has been loaded anew.
    dispatch(retrieveBankDetail(goOn));
  });

  const pick = (option: DividendOption) => {
    const isEligible = eligibility && eligibility.isEligibleForPayout !== false;
    if (option === PAYOUT && !isEligible) return setSheet('denied');
    if (option === REINVEST) logAnalytics(PAYOUT_EVENTS.toReinvest(portfolio));
    setChosen(option);
    setSheet('confirmation');
  };
  const confirm = () => {
    close();
    if (!chosen) return;
    if (payoutBank || chosen !== PAYOUT) verifyAndSwitch(chosen);
    else if (hasBanks && !isSG) after(BANK_STEP_DELAY, () => setSheet('bankForSwitch'));
    else
      after(BANK_STEP_DELAY, () => {
        isAtBankStep.current = true;
        openBankScreens();
      });
  };
  const onBankChosen = () => {
    close();
    if (sheet === 'bankForSwitch') verifyAndSwitch(PAYOUT);
  };
  const learnMore = () => {
    if (!eligibility?.learnMoreLink) return;
    close();
    const isBlogUrl = getIsIncomePortfolio(type);
    const title = isBlogUrl ? strings.blog_text : strings.learnMore.learnMoreTitle;
    navigate(Routes.WEBVIEW, {
      webViewUrl: eligibility.learnMoreLink,
      isBlogUrl,
      header: { title },
    });
  };
  const closeWith = (event: 'deniedClosed' | 'cancelled') => () => {
    close();
    logAnalytics(PAYOUT_EVENTS[event](portfolio));
  };

  const texts = strings.confirmationPopup;
  return (
    <View>
      <SelectDividendOptionCard
        option={dividendOption}
        isSrs={portfolio.fundSource === FundSource.SRS}
        disabled={isUpdating}
        onPick={pick}
      >
        {isPaidOut && (
          <PayoutBankCard
            appCountry={appCountry}
            portfolioId={id}
            onViewBankDetails={() => setSheet('bank')}
          />
        )}
      </SelectDividendOptionCard>
      <PayoutPopup
        showPayoutDeniedModal={sheet === 'denied'}
        message={strings.dividendPopup.payoutText}
        testID={testIds.DENIED_POPUP}
        learnMore={learnMore}
        onClose={closeWith('deniedClosed')}
      />
      <ConfirmationPopup
        showConfirmModal={sheet === 'confirmation'}
        title={chosen === PAYOUT ? texts.confirmPayout : texts.confirmReinvest}
        messageText={chosen === PAYOUT ? texts.reinvestToPayout : texts.payoutToReinvest}
        testID={testIds.CONFIRMATION_POPUP}
        onClose={closeWith('cancelled')}
        onSubmit={confirm}
      />
      <PayoutBankSheet
        isVisible={sheet === 'bank' || sheet === 'bankForSwitch'}
        onDismiss={close}
        onChosen={onBankChosen}
      />
      {otpStep}
    </View>
  );
}
