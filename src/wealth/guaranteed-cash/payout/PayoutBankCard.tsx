import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES, type Country } from '@/constants/countries';
import { ActRoutes, Routes } from '@/constants/routes';
import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { selectPayoutBank } from '@/shared/funding/payoutBank';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { getUserBankDetails } from '@/store/user/selectors';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { BANK_EVENTS } from './events';
import { useBankScreens } from './useBankScreens';

interface PayoutBankCardProps {
  appCountry: Country;
  portfolioId: number;
  /** In Hong Kong, in place of the bank screens. */
  onViewBankDetails: () => void;
}

/** The link to the bank account that dividends go to. */
export function PayoutBankCard({
  appCountry,
  portfolioId,
  onViewBankDetails,
}: PayoutBankCardProps) {
  const dispatch = useAppDispatch();
  const texts = useTranslations().portfolio;
  const { navigate } = useAppNavigation();
  const payoutBank = useAppSelector((state) => selectPayoutBank(state, portfolioId));
  const { hasBanks, openBankScreens } = useBankScreens(portfolioId);
  const isMissing = useAppSelector((state) => getUserBankDetails(state) !== null) && !payoutBank;
  useEffect(() => dispatch(fetchBankDetail()), [dispatch]);

  const view = () => {
    if (appCountry === COUNTRIES.HK) onViewBankDetails();
    else
      navigate(ActRoutes.BANK_DETAILS, {
        isSelectionMode: true,
        portfolioId,
        previousScreen: Routes.PORTFOLIO_ACTIVE,
      });
    logAnalytics(BANK_EVENTS.view);
  };
  const add = () => {
    openBankScreens();
    logAnalytics(hasBanks ? BANK_EVENTS.choose : BANK_EVENTS.add);
  };
  return (
    <>
      {isMissing && (
        <ZUITextView variant="Caption1-Reg">{texts.dividend_option.no_bank_text}</ZUITextView>
      )}
      <ZUITextButton
        upperCase
        scaleOnPress
        showRipple={false}
        hitSlop={10}
        icon={ArrowRight}
        iconAlignment="right"
        containerStyle={styles.link}
        onPress={payoutBank ? view : add}
      >
        {payoutBank ? texts.viewBankDetail : texts.addBankDetails}
      </ZUITextButton>
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-end' } });
