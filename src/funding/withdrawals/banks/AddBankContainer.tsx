/*
 * Takes a new bank account from the form to the saved record in three stages. The form's values
 * become a request, which is checked against the saved accounts and kept as a draft; the draft is
 * shown in a popup for reading over; confirming sends it together with a proof. Only after success
 * does the screen log the event, show the toast and leave. The draft links the stages, so what is
 * sent is what was read over, not what the form holds by then.
 */
import { useState } from 'react';

import { selectSRSBankList } from '@/app/init/store/selectors';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useParams } from '@/app/navigation/useParams';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes, Routes } from '@/constants/routes';
import type { FormSetters } from '@/forms-charts/form/useForm';
import { useBankProof } from '@/funding/withdrawals/proof/useBankProof';
import { useTranslations } from '@/localisation/context';
import { logAnalytics } from '@/services/analytics/logEvent';
import { getStore } from '@/store/access';
import { addBankDetail, type BankDetailRequest, fetchBankDetail } from '@/store/account/bankThunks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { FundSource } from '@/store/portfolio/constants';
import { getPortfolio } from '@/store/portfolio/selectors';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getUserDetails } from '@/store/user/onboardingSelectors';
import { getDisplayName, getUserBankDetails } from '@/store/user/selectors';
import { showToast } from '@/ui/feedback/showToast';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

import { BankPage } from './BankPage';
import { BANK_LIST_EVENTS } from './events';
import { BankForm } from './form/BankForm';
import { type BankFormValues, toBankRequest } from './form/bankValues';
import { isDuplicateBank, toBankEntry } from './isDuplicateBank';
import { BankInfoCard } from './list/BankInfoCard';
import { useBankLooks } from './useBankLooks';

const testIds = addPackage({ ADD_BANK_CONTAINER: 'add_bank_container' });

/** Adds an account, once the customer has read it over, and goes back to whoever asked for it. */
export function AddBankContainer() {
  const params = useParams(ActRoutes.ADD_BANK);
  const { portfolioId, previousScreen } = params;
  const dispatch = useAppDispatch();
  const { goBack, replace } = useAppNavigation();
  const { spacing } = useTheme();
  const { isSG, isAU } = useProductAndCountry();
  const { bank_accounts: texts, brand_refresh, general } = useTranslations();
  const screen = brand_refresh.bank_details_screen;
  // The fallback applies when the name is null or undefined; an empty name is kept as it is.
  const accountName = useAppSelector(
    (state) => getUserDetails(state)?.name ?? getDisplayName(state),
  );
  const portfolio = useAppSelector((state) => getPortfolio(state, portfolioId));
  // An explicit parameter wins, even false; otherwise the portfolio's fund source decides, and no
  // portfolio means no SRS. The answer can change when the portfolio arrives in the store, and the
  // form's key changes with it, so the form starts afresh with the right fields.
  const isSrsFlow = params.isSrsFlow ?? portfolio?.fundSource === FundSource.SRS;
  const srsBanks = useAppSelector(selectSRSBankList);
  const saved = useAppSelector(getUserBankDetails);
  // Asks for the saved accounts, which the duplicate check reads. Until they are in the store,
  // saved may be undefined.
  useStoreLoad(fetchBankDetail());
  const looksOf = useBankLooks();

  const { submitWithProof, isBusy, otpSheet } = useBankProof();
  // Stays while the sheet leaves, so that its content does.
  const [draft, setDraft] = useState<BankDetailRequest>();
  // Kept apart from the draft: closing the popup clears this flag alone, so the card inside still
  // has its data.
  const [isReviewing, setReviewing] = useState(false);
  const closeReview = () => setReviewing(false);

  // Runs when the form is submitted. It sends nothing: it either puts an error on the number field
  // or opens the popup.
  const review = (values: BankFormValues, form: FormSetters<BankFormValues>) => {
    const request = toBankRequest(values, isSrsFlow, srsBanks);
    // Both sides go through toBankEntry, so the new account and the saved ones are compared in the
    // same shape.
    if (isDuplicateBank(toBankEntry(request), saved?.map(toBankEntry))) {
      // The two flows name their number field differently, and the error has to land on the one
      // that is on screen.
      const field = isSrsFlow ? 'accountNumberSrs' : 'accountNumber';
      form.setTouched({ [field]: true });
      form.setErrors({ [field]: screen.duplicate_text });
      return;
    }
    setDraft(request);
    setReviewing(true);
  };

  // Reads the store at the moment of leaving, since saved belongs to an earlier render and may
  // lack the new account. The lookup needs the number exactly as it was sent, such as 6391112223
  // for a typed 639-111222-3.
  const leave = (accountNumber: string) => {
    const added = getUserBankDetails(getStore().getState())?.find(
      (bank) => bank.accountNumber === accountNumber,
    );
    // The list takes this screen's place, so going back from it doesn't lead to the filled form
    // again. If the account isn't found or is already the payout default, there is nothing to
    // choose and the screen just goes back.
    if (params.isReplaceRequired && added && !added.payoutDefault)
      replace(ActRoutes.BANK_DETAILS, { isSelectionMode: true, portfolioId });
    else goBack();
  };
  // Closes the popup before the proof is asked for, so the two sheets don't compete. The draft
  // stays, because send and onDone still read it.
  const confirm = () => {
    if (!draft) return;
    closeReview();
    const isForWithdrawal = previousScreen === Routes.FUND_WITHDRAWAL;
    submitWithProof<void>({
      // The proof exists only once this is called, so the request is built here. The thunk reports
      // its end through done and failed.
      send: (proof, done, failed) =>
        dispatch(addBankDetail(draft, done, failed, isForWithdrawal, proof)),
      lookAt: 'account',
      staysBusy: true,
      onDone: () => {
        logAnalytics(BANK_LIST_EVENTS.confirmClick(draft.fundSource));
        showToast(texts.added_text, { type: 'success' });
        leave(draft.accountNumber);
      },
    });
  };

  // The SWIFT code is hidden only outside Singapore and only for a bank without a name of its own:
  // in Australia, Harbour Mutual typed by hand keeps it, a listed bank doesn't. The BSB shows in
  // Australia alone.
  return (
    <>
      <BankPage
        title={isSrsFlow ? texts.add_srs_title : screen.add_title_text}
        testID={testIds.ADD_BANK_CONTAINER}
      >
        <BankForm
          key={String(isSrsFlow)}
          bankDetails={{ accountName }}
          isSrsFlow={isSrsFlow}
          showBtnLoader={isBusy}
          submitCtaText={general.continue_cta}
          onSubmit={review}
        />
      </BankPage>
      <ChoicePopup
        isVisible={isReviewing}
        label={texts.review.title}
        primaryText={texts.review.confirm_cta}
        secondaryText={texts.review.edit_cta}
        onPrimaryPress={confirm}
        onSecondaryPress={closeReview}
        onDismiss={closeReview}
      >
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.review.title}
        </ZUITextView>
        <ZUITextView color="B03" style={{ marginVertical: spacing.s2 }}>
          {texts.review.description}
        </ZUITextView>
        {draft && (
          <BankInfoCard
            {...looksOf({ ...draft, bankAccountName: draft.bankAccountName ?? undefined })}
            accountName={draft.accountName}
            accountNumber={draft.accountNumber}
            swiftCode={draft.swiftCode}
            bsbCode={draft.bsbCode}
            isSrsFlow={isSrsFlow}
            hideEdit
            hideSwiftCode={!isSG && !draft.bankAccountName}
            hideBsbCode={!isAU}
          />
        )}
      </ChoicePopup>
      {otpSheet}
    </>
  );
}
