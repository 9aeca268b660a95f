import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { TransferFrequency } from '@/constants/money';
import { Routes } from '@/constants/routes';
import { describeAmountFault } from '@/funding/recurring/instructions/amountRules';
import type { PortfolioOption } from '@/funding/recurring/instructions/portfolioOptions';
import { AmountField } from '@/funding/withdrawals/transfers/form/AmountField';
import { KEYBOARD_TIME } from '@/funding/withdrawals/transfers/form/SubmitButton';
import { formatCurrencyAmount, formatNumberInputWithCommas } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { Interpolate, interpolate } from '@/localisation/interpolate';
import { joinSentences } from '@/localisation/text';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DepositNote } from '@/shared/funding/AmountNotes';
import { describeTransfer } from '@/shared/funding/transferDay';
import { DocumentsNotice } from '@/shared/onboarding/DocumentsNotice';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZUISingleSelectBottomSheet } from '@/ui/fields/ZUISingleSelectBottomSheet';
import { useDelay } from '@/ui/hooks/useDelay';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { CreateCash } from './CreateCash';
import { RECURRING_TRANSFER_FORM_EVENTS as EVENTS } from './events';
import { NewPlovaRow } from './NewPlovaRow';
import { NewPortfolioLink } from './NewPortfolioLink';
import type { StandingInstructionsParams } from './params';
import { ScheduleFields } from './ScheduleFields';
import { standingInstructionTestIDs as ids } from './testIds';
import { useSendTransfer } from './useSendTransfer';
import { type TransferSubject, useTransferForm } from './useTransferForm';

/** For the sheet to go down before the next page comes in. */
const SHEET_TIME = 250;

type Layer = 'name' | 'setup' | 'update' | 'delete';

/** Where the money comes from and goes, how much of it, and when. */
export function TransferForm({
  params,
  ...subject
}: TransferSubject & { params: StandingInstructionsParams }) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const strings = useTranslations();
  const { errors, recurring, recurring_transfer_rules: rules } = strings;
  const { recurring_transfer_form: texts } = strings;
  const after = useDelay();
  const form = useTransferForm(subject);
  const sending = useSendTransfer(params);
  const { instruction } = subject;
  const { source, destination, schedule, newPlova } = form;
  const { isSubmitting } = sending;
  const [layer, setLayer] = useState<Layer>();
  const [typedName, setTypedName] = useState('');
  const close = () => setLayer(undefined);
  const required = (isMissing: boolean) => (isMissing ? errors.required_text : undefined);

  const open = (next: Layer) => {
    Keyboard.dismiss();
    after(KEYBOARD_TIME, () => setLayer(next));
  };
  const confirmDetails = () => {
    if (form.check()) open(instruction ? 'update' : 'setup');
  };
  const submitDetails = () => {
    close();
    const body = form.check();
    if (!body) return;
    if (instruction) sending.update(instruction.id, body);
    else sending.create(body, destination, form.isSourceProposed);
    logAnalytics(EVENTS.confirmSetupClick(form.sourceName, form.hasSource));
  };
  const deleteTransfers = () => {
    close();
    if (instruction) sending.deleteTransfers(instruction.id);
  };
  const rename = () => {
    setTypedName(newPlova.name);
    open('name');
  };
  const saveName = () => {
    form.nameNewPlova(typedName);
    close();
  };
  const navigateToSelectPortfolio = (closeSheet: () => void) => {
    closeSheet();
    logAnalytics(EVENTS.createPortfolioClick);
    after(SHEET_TIME, () => navigate(Routes.CHOOSE_PORTFOLIO_NEW, {}));
  };

  const available =
    source?.portfolioTransferableAmount !== undefined &&
    interpolate(texts.available_text, {
      amount: formatCurrencyAmount(source.portfolioTransferableAmount, source.currency),
    });
  const bold = <ZUITextView variant="Sub3-Semi" />;
  const summary = describeTransfer(
    {
      amount: form.amount,
      currency: form.currency,
      source: source?.label ?? newPlova.name,
      schedule,
    },
    strings,
  );
  const isMonthly = schedule.frequency === TransferFrequency.MONTHLY;
  const questions = [
    {
      key: 'setup',
      label: recurring.title,
      text: (
        <Interpolate
          str={isMonthly ? recurring.confirm_transfer_modal_text : texts.confirm_text}
          values={{
            fromPortfolio: source?.label ?? newPlova.name,
            toPortfolio: destination?.label,
            frequency: rules.recurringBuyOptions[schedule.frequency].toLocaleLowerCase(),
          }}
          components={{ Highlight: bold }}
        />
      ),
      primaryText: recurring.confirm,
      onPrimaryPress: submitDetails,
    },
    {
      key: 'update',
      label: texts.edit_title,
      // Saving a paused one resumes it.
      text: joinSentences([
        recurring.update_transfer_modal_text,
        instruction?.status.label === 'PAUSED' && recurring.unpause_transfer_modal_text,
      ]),
      primaryText: recurring.confirm,
      onPrimaryPress: submitDetails,
    },
    {
      key: 'delete',
      title: recurring.delete_order_text,
      showTitleBar: true,
      text: joinSentences([recurring.deletePopupText, texts.under_way_text]),
      primaryText: recurring.delete,
      onPrimaryPress: deleteTransfers,
    },
  ];
  return (
    <>
      <KeyboardHandledScrollView contentContainerStyle={styles.body}>
        <DocumentsNotice text={rules.documents_texts.cash} />
        <ZUITextView variant="Body2-Reg">
          <Interpolate
            str={recurring.transferFundsToInvestment}
            components={{ boldElement: bold }}
          />
        </ZUITextView>
        {form.hasSource ? (
          <ZUISingleSelectBottomSheet
            dismissKeyboardOnPress
            label={recurring.sendfundsfrom}
            placeholder={recurring.select_portfolio_text}
            menuItems={form.sources.map(toItem)}
            value={source && String(source.value)}
            error={required(form.isSourceMissing)}
            disabled={isSubmitting}
            testID={ids.SOURCE}
            onSelect={(sourceId) => form.change({ sourceId })}
          />
        ) : (
          <NewPlovaRow {...newPlova} disabled={isSubmitting} onRename={rename} />
        )}
        <ZUISingleSelectBottomSheet
          dismissKeyboardOnPress
          label={recurring.sendfundsto}
          placeholder={recurring.select_portfolio_text}
          menuItems={form.destinations.map(toItem)}
          value={destination && String(destination.value)}
          error={required(form.isDestinationMissing)}
          disabled={isSubmitting}
          bottomSheetFooter={(closeSheet) => (
            <NewPortfolioLink onPress={() => navigateToSelectPortfolio(closeSheet)} />
          )}
          testID={ids.DESTINATION}
          onSelect={(destinationId) => form.change({ destinationId })}
        />
        <AmountField
          currency={form.currency}
          value={formatNumberInputWithCommas(form.amount)}
          editable={!isSubmitting}
          error={describeAmountFault(form.fault, strings)}
          testID={ids.AMOUNT}
          onChangeValue={(amount) => form.change({ amount })}
        >
          {Boolean(available) && (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {available}
            </ZUITextView>
          )}
          <DepositNote from={form.currency} to={destination?.currency} amount={form.amount} />
        </AmountField>
        <ScheduleFields
          schedule={schedule}
          dayError={required(form.isDayMissing)}
          disabled={isSubmitting}
          onChange={(next) => form.change({ schedule: next })}
        />
        <ZUITextView variant="Caption1-Reg" color="B03">
          {recurring.establishedfactText}
        </ZUITextView>
        {instruction && (
          <ZUITextButton
            disabled={isSubmitting}
            labelStyle={styles.delete}
            containerStyle={styles.centred}
            testID={ids.DELETE_CTA}
            onPress={() => open('delete')}
          >
            {recurring.delete_text}
          </ZUITextButton>
        )}
      </KeyboardHandledScrollView>
      <ActionBar>
        <ZUIButton
          uppercase
          showLoader={isSubmitting}
          containerStyle={styles.action}
          testID={ids.SETUP_CTA}
          onPress={confirmDetails}
        >
          {instruction ? recurring.update : recurring.setupCTA}
        </ZUIButton>
      </ActionBar>

      <CreateCash
        isVisible={layer === 'name'}
        name={typedName}
        error={typedName.trim() ? '' : errors.required_text}
        onChangeText={setTypedName}
        handlePress={saveName}
        onDismiss={close}
      />
      {questions.map(({ key, text, ...question }) => (
        <ChoicePopup
          key={key}
          hasEqualButtons
          isVisible={layer === key}
          secondaryText={recurring.back}
          onSecondaryPress={close}
          onDismiss={close}
          {...question}
        >
          <ZUITextView variant="Body2-Reg">{text}</ZUITextView>
          {key !== 'delete' && (
            <ZUITextView variant="Body2-Reg" style={styles.summary}>
              {summary}
            </ZUITextView>
          )}
        </ChoicePopup>
      ))}
      <ChoicePopup
        isVisible={sending.isSuccessVisible}
        label={sending.successText}
        primaryText={recurring.okay}
        onPrimaryPress={sending.onSuccess}
        onDismiss={sending.onSuccess}
      >
        <ZUITextView variant="Sub2-Semi">{sending.successText}</ZUITextView>
      </ChoicePopup>
    </>
  );
}

const toItem = ({ value, label }: PortfolioOption) => ({ value: String(value), label });

const useStyles = makeStyles(({ colors, spacing }) => ({
  body: { gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s8 },
  centred: { alignSelf: 'center' },
  delete: { color: colors.R02 },
  action: { flex: 1 },
  summary: { marginTop: spacing.s3 },
}));
