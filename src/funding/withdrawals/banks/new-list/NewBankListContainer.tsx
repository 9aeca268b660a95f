import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { Routes } from '@/constants/routes';
import { Information } from '@/forms-charts/icons/Information';
import { Plus } from '@/forms-charts/icons/Plus';
import { EGIRO_EVENTS } from '@/funding/recurring/egiro/egiroEvents';
import { LinkBankModal } from '@/funding/recurring/egiro/listing/LinkBankModal';
import { useEgiroEnabled } from '@/funding/recurring/egiro/useEgiroEnabled';
import { getEgiroLinkingBankAccounts } from '@/funding/recurring/store/egiroSelectors';
import { MandateStatus } from '@/funding/recurring/store/egiroStatuses';
import { fetchEgiroMandateBanks } from '@/funding/recurring/store/egiroThunks';
import { BANK_LIST_EVENTS } from '@/funding/withdrawals/banks/events';
import { useAddBank } from '@/funding/withdrawals/banks/list/useAddBank';
import type { NewBankListParams } from '@/funding/withdrawals/banks/params';
import { useBankLooks } from '@/funding/withdrawals/banks/useBankLooks';
import { useMandates } from '@/funding/withdrawals/banks/useMandates';
import { useTranslations } from '@/localisation/context';
import { copyText } from '@/platform/clipboard';
import { logAnalytics } from '@/services/analytics/logEvent';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetails } from '@/store/user/selectors';
import { DefaultInlineLoader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelBanner } from '@/ui/feedback/ZelBanner';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AddAccountSheet } from './AddAccountSheet';
import { BankCard } from './BankCard';
import { CopyToast } from './CopyToast';
import { LinkingBankCard } from './LinkingBankCard';
import { NewBankListEmptyView } from './NewBankListEmptyView';
import { bankListTestIDs as ids } from './testIds';

/** Between a sheet that leaves and the next one. */
const SHEET_TIME = 500;

const isSrs = ({ fundSource }: BankAccount) => fundSource === FundSource.SRS;

/** All accounts of the customer: those that are being linked, those for withdrawals, and that of the scheme. */
export function NewBankListContainer({
  showLinkBankBottomSheet,
  mandateStatus,
}: NewBankListParams) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const after = useDelay();
  const { navigate, setParams } = useAppNavigation();
  const { isHK } = useProductAndCountry();
  const { bank_accounts: texts, brand_refresh, add_fund_screen_new: funding } = useTranslations();
  const { isEgiroEnabled } = useEgiroEnabled();
  const banks = useAppSelector(getUserBankDetails);
  const linking = useAppSelector(getEgiroLinkingBankAccounts);
  const mandateOf = useMandates();
  const looksOf = useBankLooks();
  const records = useStoreLoad(fetchBankDetail(), { refreshOnFocus: true });
  const mandates = useStoreLoad(fetchEgiroMandateBanks(), {
    key: isEgiroEnabled,
    isEnabled: isEgiroEnabled,
    refreshOnFocus: true,
  });
  useEffect(() => logAnalytics(EGIRO_EVENTS.bankAccountsPageLoad()), []);

  // An account that its bank has approved gets its record.
  const linkingCount = linking.length;
  const lastCount = useRef(linkingCount);
  useEffect(() => {
    if (linkingCount < lastCount.current) dispatch(fetchBankDetail());
    lastCount.current = linkingCount;
  }, [dispatch, linkingCount]);

  const [message, setMessage] = useState('');
  const [isLinkSheetOpen, openLinkSheet, closeLinkSheet] = useBooleanState();
  const arrival = `${Boolean(showLinkBankBottomSheet) && isEgiroEnabled} ${mandateStatus}`;
  const [lastArrival, setLastArrival] = useState('');
  if (arrival !== lastArrival) {
    setLastArrival(arrival);
    if (showLinkBankBottomSheet && isEgiroEnabled) openLinkSheet();
    if (mandateStatus === MandateStatus.ACTIVE) setMessage(texts.linked_text);
  }
  const leaveLinkSheet = () => {
    closeLinkSheet();
    // Whoever is led here to link an account once more finds the sheet open again.
    setParams({ showLinkBankBottomSheet: false });
  };

  const { canAddSrs, addAccount } = useAddBank();
  const [isAddSheetOpen, openAddSheet, closeAddSheet] = useBooleanState();
  const copy = async (accountNumber: string) => {
    if (await copyText(accountNumber)) setMessage(texts.copied_text);
  };

  if (!banks)
    return records.hasFailed ? <LoadFailed onRetry={records.retry} /> : <DefaultInlineLoader />;

  const isEmpty = banks.length === 0 && linking.length === 0;
  const cashBanks = banks.filter((bank) => !isSrs(bank));
  const srsBanks = banks.filter(isSrs);
  const isVerified = (bank: BankAccount) => mandateOf(bank)?.isVerified ?? bank.isVerified;
  const firstVerified = cashBanks.find(isVerified);
  const isFirstDepositDue = cashBanks.some((bank) => mandateOf(bank) && !isVerified(bank));

  const link = () => {
    logAnalytics(
      isEmpty ? EGIRO_EVENTS.linkBankAccountClick() : EGIRO_EVENTS.linkNewAccountClick(),
    );
    openLinkSheet();
  };
  const add = () => {
    logAnalytics(BANK_LIST_EVENTS.addNewClick);
    if (isEgiroEnabled || canAddSrs) openAddSheet();
    else addAccount(FundSource.CASH);
  };
  const addSrs = canAddSrs ? () => addAccount(FundSource.SRS) : undefined;

  const cardOf = (bank: BankAccount) => (
    <BankCard
      key={bank.id}
      {...looksOf(bank)}
      accountNumber={bank.accountNumber}
      isVerified={isVerified(bank)}
      isSrs={isSrs(bank)}
      mandate={mandateOf(bank)}
      showCoachMark={bank === firstVerified}
      testID={isSrs(bank) ? ids.SRS_BANK_CARD : ids.BANK_CARD}
      // In Hong Kong the accounts are fixed once they are verified.
      onPress={isHK ? undefined : () => navigate(Routes.EDIT_BANK, { bankId: bank.id })}
      onCopy={() => void copy(bank.accountNumber)}
    />
  );
  return (
    <View style={styles.page}>
      <ScrollView testID={ids.BANK_LIST_CONTAINER} contentContainerStyle={styles.content}>
        {(records.hasFailed || records.hasRefreshFailed) && (
          <LoadFailed compact onRetry={records.retry} />
        )}
        {mandates.hasFailed && <LoadFailed compact onRetry={mandates.retry} />}
        {isEmpty ? (
          <NewBankListEmptyView onLinkAccountPress={link} onAddSrsAccountPress={addSrs} />
        ) : (
          <>
            <TextView color="materialOnSurfaceVariant">{texts.description_text}</TextView>
            {(linking.length > 0 || isFirstDepositDue) && (
              <ZelBanner
                tone="warning"
                layout="inline"
                font="small"
                icon={Information}
                showFullPrimaryText
                primaryText={
                  linking.length > 0
                    ? funding.pending_bank_banner_text
                    : funding.verify_bank_account_text
                }
              />
            )}
            {linking.map((account) => (
              <LinkingBankCard key={account.mandateId} account={account} />
            ))}
            {cashBanks.map(cardOf)}
            {srsBanks.length > 0 && (
              <TextView role="heading" variant="Body-Bolder-Md" style={styles.caption}>
                {texts.srs_section_title}
              </TextView>
            )}
            {srsBanks.map(cardOf)}
          </>
        )}
        <ZelButton
          variant="secondary"
          leftIcon={Plus}
          testID={ids.ADD_NEW_BANK}
          containerStyle={styles.add}
          onPress={add}
        >
          {brand_refresh.bank_details_screen.add_bank_cta}
        </ZelButton>
        {isEgiroEnabled && (
          <ZelButton
            variant="tertiary"
            testID={ids.LEARN_ABOUT_EGIRO_CTA}
            onPress={() => navigate(Routes.EGIRO_EDUCATION, {})}
          >
            {texts.learn_about_egiro_cta}
          </ZelButton>
        )}
      </ScrollView>
      <CopyToast
        toastMessage={message}
        setShowCopyToastMessage={setMessage}
        style={styles.copyToast}
      />
      <AddAccountSheet
        isVisible={isAddSheetOpen}
        onDismiss={closeAddSheet}
        onLinkPress={isEgiroEnabled ? () => after(SHEET_TIME, link) : undefined}
        onBankPress={() => addAccount(FundSource.CASH)}
        onSrsPress={addSrs}
      />
      <LinkBankModal isVisible={isLinkSheetOpen} onDismiss={leaveLinkSheet} />
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: { flex: 1 },
  content: { gap: spacing.s3, padding: spacing.s4, paddingBottom: spacing.s16 },
  caption: { marginTop: spacing.s3 },
  add: { marginTop: spacing.s3 },
  copyToast: { bottom: spacing.s8 },
}));
