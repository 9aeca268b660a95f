/*
 * Shows the customer's bank accounts on one screen that serves two ends: to edit and delete
 * accounts, or to choose one of them for payouts. The accounts come from the store, are narrowed
 * to the portfolio's fund source when choosing, and then feed the cards, the choice and the action
 * bar alike. Deleting goes in steps: the card hands over its swipe handle, a popup asks, and
 * either answer slides the card back before it reaches the delete hook. Adding opens the form at
 * once or first asks for the kind of account.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { Bank } from '@/forms-charts/icons/Bank';
import { CashDollarStack } from '@/forms-charts/icons/CashDollarStack';
import { Plus } from '@/forms-charts/icons/Plus';
import { VIEW_BANK_DETAILS_EVENTS } from '@/funding/withdrawals/banks/bankDetailsEvents';
import { BANK_LIST_EVENTS } from '@/funding/withdrawals/banks/events';
import type { BankChoiceParams } from '@/funding/withdrawals/banks/params';
import { useBankLooks } from '@/funding/withdrawals/banks/useBankLooks';
import { useDeleteBank } from '@/funding/withdrawals/banks/useDeleteBank';
import { useTranslations } from '@/localisation/context';
import { type AnalyticsEventTuple, logAnalytics } from '@/services/analytics/logEvent';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { fetchBankDetail } from '@/store/account/bankThunks';
import { useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { getPortfolio } from '@/store/portfolio/selectors';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import type { BankAccount } from '@/store/user/records';
import { getUserBankDetails } from '@/store/user/selectors';
import { ActionBar } from '@/ui/bars/ActionBar';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ChoiceListPopup } from '@/ui/sheets/ChoiceListPopup';
import type { SwipeRowHandle } from '@/ui/surfaces/SwipeRow';
import { useSwipeDemo } from '@/ui/surfaces/useSwipeDemo';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

import { BankListEmtpyView } from './BankListEmtpyView';
import { ConfirmPayoutBankDeletePopup } from './ConfirmPayoutBankDeletePopup';
import { DeleteBankPopup } from './DeleteBankPopup';
import { SwipeableBankInfoCard } from './SwipeableBankInfoCard';
import { useAddBank } from './useAddBank';
import { useBankSelection } from './useBankSelection';

const testIds = addPackage({
  BANK_LIST_CONTAINER: 'bank_list_container',
  BANK_INFO_CARD: 'bank_list_info_card',
  ADD_NEW_BANK: 'add_new_bank',
});

/**
 * One shared empty list stands in while the store has no accounts, so the code below can count,
 * slice and map without null checks.
 */
const NONE: readonly BankAccount[] = [];
const DEMO_KEY = STORAGE_KEYS.SHOW_BANK_DETAIL_DELETE_ANIMATION;

/** The customer's accounts, to look after them or to choose one. */
export function BankListContainer({
  isSelectionMode = false,
  isMaturityInstruction = false,
  maturityWithdrawalBankId,
  onBankChosen,
  portfolioId,
}: BankChoiceParams) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { isSG, isHK } = useProductAndCountry();
  const { bank_accounts: texts, brand_refresh } = useTranslations();
  const screen = brand_refresh.bank_details_screen;
  const all = useAppSelector(getUserBankDetails);
  // Accounts are added and edited on other screens, so the load is asked to refresh on focus. That
  // is also how the choice below gets to see an account that was just added.
  const { isLoading, hasFailed, hasRefreshFailed, retry } = useStoreLoad(fetchBankDetail(), {
    refreshOnFocus: true,
  });
  const looksOf = useBankLooks();

  // A portfolio's money stays with its own kind.
  const fundSource =
    useAppSelector((state) => getPortfolio(state, portfolioId))?.fundSource ?? FundSource.CASH;
  // When choosing, the filter builds a new array at each render, so code that takes this list
  // can't tell a change by its reference; useBankSelection compares lengths instead. A portfolio
  // that isn't found counts as cash.
  const banks =
    (isSelectionMode ? all?.filter((bank) => bank.fundSource === fundSource) : all) ?? NONE;
  // Runs in both modes, as hooks can't be called conditionally, but the choice is only shown and
  // confirmed in selection mode. The customer's own pick goes first, then the account in use, then
  // a sole account. If the list grows from 2 to 3, the new account becomes the pick; growing from
  // 0 to 3 on the first load picks nothing.
  const selection = useBankSelection(banks, {
    isMaturityInstruction,
    maturityWithdrawalBankId,
    onBankChosen,
  });

  const { askToDelete, ...deletion } = useDeleteBank();
  // The card whose delete button was pressed last. A ref is enough, since nothing drawn depends on
  // it.
  const pressedCard = useRef<SwipeRowHandle>(null);
  // Accounts of the retirement scheme can't be edited or deleted here, nor can any account in Hong
  // Kong or while choosing.
  const canChange = ({ fundSource: source }: BankAccount) =>
    !isHK && !isSelectionMode && source !== FundSource.SRS;
  // Only the first card is looked at, and an empty list gives false. A flag that was never stored
  // still allows the demo; only a stored false stops it.
  const firstCard = useSwipeDemo(
    banks.slice(0, 1).some(canChange) && keyValueStorage.getBoolean(DEMO_KEY) !== false,
    () => keyValueStorage.setBoolean(DEMO_KEY, false),
  );
  // Wraps an answer to either popup. The event is built during render but logged on the press, and
  // the card is closed before the answer runs, so that it doesn't stay open behind a cancelled
  // question.
  const settle = (event: AnalyticsEventTuple, answer: () => void) => () => {
    logAnalytics(event);
    pressedCard.current?.close();
    answer();
  };
  const confirmDeletion = settle(
    VIEW_BANK_DETAILS_EVENTS.deleteBankAccountConfirmClick(),
    deletion.confirm,
  );
  const cancelDeletion = settle(
    VIEW_BANK_DETAILS_EVENTS.deleteBankAccountCancelClick(),
    deletion.cancel,
  );

  const { canAddSrs, addAccount } = useAddBank();
  const [isChoosingKind, openKinds, closeKinds] = useBooleanState();
  // When choosing, the new account must be of the portfolio's own kind, so there is nothing to
  // ask: a portfolio with SRS money leads straight to the SRS form. Otherwise the popup opens only
  // if an SRS account can still be added, and cash is the one kind left if not.
  const add = () => {
    logAnalytics(BANK_LIST_EVENTS.addNewClick);
    if (isSelectionMode) addAccount(fundSource, { isSelectionMode, portfolioId });
    else if (canAddSrs) openKinds();
    else addAccount(FundSource.CASH);
  };
  // Returns a press handler for one kind. The popup's state lives in this screen, so it is closed
  // before the form opens and isn't found open on the way back.
  const addOf = (source: FundSource) => () => {
    closeKinds();
    addAccount(source);
  };

  const description = isMaturityInstruction ? texts.maturity_description : texts.payout_description;
  // Only a choice is a radio group; in the other mode the cards are plain buttons in a view.
  const Cards = isSelectionMode ? RadioGroup : View;
  const deletedName = deletion.bankDetail && looksOf(deletion.bankDetail).bankName;
  // Accounts that are already loaded stay visible when a refresh fails, with a compact notice
  // above them. Without accounts the loader shows until a load has failed and no other is running.
  // The action bar is left out for an empty list, whose own view has the add button, and in Hong
  // Kong it appears only when choosing, with just the confirm button.
  return (
    <View style={styles.page}>
      <AnimatedBarWrapper
        showBackButton
        product={null}
        title={isSelectionMode ? texts.choose_title : screen.title_text}
        testID={testIds.BANK_LIST_CONTAINER}
        contentContainerStyle={styles.content}
      >
        {all && (hasFailed || hasRefreshFailed) && <LoadFailed compact onRetry={retry} />}
        {!all ? (
          isLoading || !hasFailed ? (
            <Loader />
          ) : (
            <LoadFailed onRetry={retry} />
          )
        ) : banks.length === 0 ? (
          <BankListEmtpyView onAddBankAccountPress={add} />
        ) : (
          <>
            <ZUITextView color="B03" style={styles.description}>
              {isSelectionMode ? description : texts.description_text}
            </ZUITextView>
            <Cards
              aria-label={isSelectionMode ? texts.choose_title : undefined}
              style={styles.cards}
            >
              {banks.map((bank, index) => {
                const open = () => navigate(ActRoutes.EDIT_BANK, { bankId: bank.id });
                const isFixed = !canChange(bank);
                // The demo's ref goes to the first card alone. Comparing with the chosen account
                // by reference works because the hook finds it in this same array.
                return (
                  <SwipeableBankInfoCard
                    key={bank.id}
                    ref={index === 0 ? firstCard : undefined}
                    {...looksOf(bank)}
                    bankId={bank.id}
                    accountName={bank.accountName}
                    accountNumber={bank.accountNumber}
                    swiftCode={bank.swiftCode}
                    isVerified={bank.isVerified}
                    isSrsFlow={bank.fundSource === FundSource.SRS}
                    hideBsbCode
                    hideSwiftCode={!isSG}
                    hideDelete={isFixed}
                    hideEdit={isFixed}
                    isSelectionMode={isSelectionMode}
                    selectedCard={isSelectionMode && bank === selection.chosen}
                    testID={testIds.BANK_INFO_CARD}
                    onEditPress={open}
                    onCardPress={isSelectionMode ? () => selection.choose(bank.id) : open}
                    onDelete={(card) => {
                      // The card is stored before the question is asked, because both answers
                      // close whichever card is stored.
                      logAnalytics(VIEW_BANK_DETAILS_EVENTS.deleteBankAccount());
                      pressedCard.current = card;
                      askToDelete(bank);
                    }}
                  />
                );
              })}
            </Cards>
          </>
        )}
      </AnimatedBarWrapper>
      {banks.length > 0 && (isSelectionMode || !isHK) && (
        <ActionBar>
          {!isHK && (
            <ZUIButton
              uppercase
              icon={Plus}
              variant={isSelectionMode ? 'outlined' : 'contained'}
              disabled={selection.isSaving}
              testID={testIds.ADD_NEW_BANK}
              containerStyle={styles.button}
              contentStyle={styles.label}
              onPress={add}
            >
              {isSelectionMode ? texts.add_short_cta : screen.add_bank_cta}
            </ZUIButton>
          )}
          {isSelectionMode && (
            <ZUIButton
              uppercase
              disabled={!selection.chosen}
              showLoader={selection.isSaving}
              containerStyle={styles.button}
              contentStyle={styles.label}
              onPress={selection.confirm}
            >
              {texts.choose_cta}
            </ZUIButton>
          )}
        </ActionBar>
      )}
      {deletion.isBusy && <Loader withOverlay />}
      <DeleteBankPopup
        isVisible={deletion.isAsking}
        endingText={deletion.endingText}
        bankName={deletedName ?? undefined}
        accountNumber={deletion.bankDetail?.accountNumber}
        onDelete={confirmDeletion}
        onDeleteCancel={cancelDeletion}
      />
      <ConfirmPayoutBankDeletePopup
        visible={deletion.isAskingForPayouts}
        portfolioNames={deletion.portfolioNames}
        endingText={deletion.endingText}
        onConfirm={confirmDeletion}
        onDismiss={cancelDeletion}
      />
      <ChoiceListPopup
        isVisible={isChoosingKind}
        title={texts.add_choice.title}
        data={[
          { ...texts.add_choice.bank, icon: Bank, onPress: addOf(FundSource.CASH) },
          { ...texts.add_choice.srs, icon: CashDollarStack, onPress: addOf(FundSource.SRS) },
        ]}
        onDismiss={closeKinds}
      />
    </View>
  );
}

/**
 * With equal flex and no minimum width, two buttons share the bar evenly and can shrink below the
 * width of their labels.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s6 },
  description: { marginVertical: spacing.s3 },
  cards: { gap: spacing.s4 },
  button: { flex: 1, minWidth: 0 },
  label: { marginHorizontal: spacing.s2 },
}));
