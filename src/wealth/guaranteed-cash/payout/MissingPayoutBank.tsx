import { StyleSheet } from 'react-native';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import { useTranslations } from '@/localisation/context';
import { selectPayoutBank } from '@/shared/funding/payoutBank';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppSelector } from '@/store/hooks';
import { getUserBankDetails } from '@/store/user/selectors';
import { Announced } from '@/ui/feedback/Announced';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';

import { useBankScreens } from './useBankScreens';

/** For a new portfolio: what becomes of its dividends while there is no account to pay them to, and the way to one. */
export function MissingPayoutBank() {
  const { portfolio, brand_refresh } = useTranslations();
  const hasLoaded = useAppSelector((state) => getUserBankDetails(state) !== null);
  const payoutBank = useAppSelector((state) => selectPayoutBank(state));
  const { openBankScreens } = useBankScreens();
  useStoreLoad(fetchBankDetail());
  if (!hasLoaded || payoutBank) return null;
  return (
    <>
      <Announced>
        <ZUITextView variant="Caption1-Reg">{portfolio.dividend_option.no_bank_text}</ZUITextView>
      </Announced>
      <ZUITextButton containerStyle={styles.link} onPress={openBankScreens}>
        {brand_refresh.bank_details_screen.add_bank_cta}
      </ZUITextButton>
    </>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start' } });
