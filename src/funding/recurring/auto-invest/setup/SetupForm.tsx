import { useState } from 'react';
import { View } from 'react-native';

import { ConfirmSheet } from '@/funding/recurring/auto-invest/ConfirmSheet';
import { useBankParty } from '@/funding/recurring/auto-invest/parties/useParties';
import { autoInvestTestIds as ids } from '@/funding/recurring/auto-invest/testIds';
import type { useMandateBanks } from '@/funding/recurring/egiro/funding/useMandateBanks';
import { useTranslations } from '@/localisation/context';
import { joinSentences } from '@/localisation/text';
import { AUTO_INVEST_SETUP_EVENTS } from '@/services/analytics/autoInvest';
import { logAnalytics } from '@/services/analytics/logEvent';
import { DepositNote } from '@/shared/funding/AmountNotes';
import { describeTransfer, getFrequencyTextValue } from '@/shared/funding/transferDay';
import { DocumentsNotice } from '@/shared/onboarding/DocumentsNotice';
import { ActionBar } from '@/ui/bars/ActionBar';
import { ZelButton } from '@/ui/press/ZelButton';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { KeyboardHandledScrollView } from '@/ui/wrappers/KeyboardHandledScrollView';

import { AmountField } from './AmountField';
import { AutoInvestConfirmationModal } from './AutoInvestConfirmationModal';
import { AutoInvestSetupModal } from './AutoInvestSetupModal';
import { CreateCashPopup } from './CreateCashPopup';
import { FrequencyRow } from './FrequencyRow';
import { PortfolioSelectionFullScreenModal } from './source/PortfolioSelectionFullScreenModal';
import { SourceRow } from './source/SourceRow';
import { ToPortfolioComponent } from './ToPortfolioComponent';
import { useSendInstruction } from './useSendInstruction';
import { type SetupSubject, useSetup } from './useSetup';

interface SetupFormProps extends SetupSubject {
  banks: ReturnType<typeof useMandateBanks>;
}

type Layer = 'source' | 'name' | 'frequency' | 'update';

export function SetupForm({ banks, ...subject }: SetupFormProps) {
  const styles = useStyles();
  const strings = useTranslations();
  const texts = strings.brand_refresh.auto_invest_screen.setup_section;
  const { required_text } = strings.errors;
  const { documents_texts } = strings.recurring_transfer_rules;
  const form = useSetup(subject);
  const { choice, change, account, source, destination } = form;
  const { send, isSending, created, openList } = useSendInstruction(subject);
  const [layer, setLayer] = useState<Layer>();
  const [typedName, setTypedName] = useState(form.newName);
  const close = () => setLayer(undefined);
  const bank = useBankParty(account);
  const summary =
    form.isComplete &&
    describeTransfer(
      {
        ...choice,
        currency: form.currency,
        source: account ? bank.title : (source?.label ?? form.newName),
      },
      strings,
    );

  const submitDetails = () => {
    close();
    const body = form.check();
    if (body) send(body, { source, destination, isSourceProposed: choice.isSourceProposed });
  };
  const confirmDetails = () => {
    if (!subject.instruction) submitDetails();
    else if (form.check()) setLayer('update');
  };
  const startNaming = () => {
    logAnalytics(AUTO_INVEST_SETUP_EVENTS.createCashPortfolioClick);
    setTypedName(form.newName);
    setLayer('name');
  };
  const saveName = () => {
    form.nameNewPlova(typedName);
    close();
  };

  return (
    <>
      <KeyboardHandledScrollView contentContainerStyle={styles.body}>
        <DocumentsNotice text={account ? documents_texts.bank : documents_texts.cash} />
        <SourceRow
          account={account}
          source={source}
          newName={form.isNewPlova ? form.newName : undefined}
          error={form.isSourceMissing ? required_text : undefined}
          onPress={isSending ? undefined : () => setLayer('source')}
        />
        <ToPortfolioComponent
          value={destination && String(destination.value)}
          menuItems={form.offer.destinations}
          isEditable={!isSending}
          error={form.isDestinationMissing ? required_text : undefined}
          onSelect={(destinationId) => change({ destinationId })}
        />
        <AmountField
          amount={choice.amount}
          currency={form.currency}
          fault={form.fault}
          account={account}
          isEditable={!isSending}
          onChange={(amount) => change({ amount })}
        />
        <DepositNote
          from={form.currency}
          to={destination?.currency}
          amount={String(choice.amount)}
        />
        <FrequencyRow
          value={getFrequencyTextValue(choice.schedule, strings)}
          error={form.isDayMissing ? required_text : undefined}
          onPress={isSending ? undefined : () => setLayer('frequency')}
        />
      </KeyboardHandledScrollView>
      <ActionBar>
        <View style={styles.action}>
          {summary && <TextView variant="Body-Regular-Sm">{summary}</TextView>}
          <ZelButton size="large" showLoader={isSending} onPress={confirmDetails}>
            {subject.instruction ? texts.save_cta : texts.confirm_cta}
          </ZelButton>
        </View>
      </ActionBar>

      <PortfolioSelectionFullScreenModal
        isVisible={layer === 'source'}
        methods={form.offer.methods}
        selectedMethod={choice.method}
        selectedId={choice.sourceId}
        banks={banks}
        handleTransferFrom={(sourceId, method) => change({ sourceId, method })}
        onCreatePlova={startNaming}
        onDismiss={close}
      />
      <CreateCashPopup
        isVisible={layer === 'name'}
        name={typedName}
        error={typedName.trim() ? '' : required_text}
        onChangeText={setTypedName}
        handlePress={saveName}
        onDismiss={close}
      />
      <AutoInvestSetupModal
        isVisible={layer === 'frequency'}
        schedule={choice.schedule}
        onUpdate={(schedule) => change({ schedule })}
        onDismiss={close}
      />
      <ConfirmSheet
        isVisible={layer === 'update'}
        title={texts.update_title}
        text={joinSentences([summary, texts.update_text])}
        confirmText={texts.save_cta}
        testID={ids.CONFIRMATION_MODAL}
        confirmTestID={ids.CONFIRM_CTA}
        cancelTestID={ids.CANCEL_CTA}
        onConfirm={submitDetails}
        onDismiss={close}
      />
      <AutoInvestConfirmationModal
        instruction={created}
        newName={form.newName}
        onViewAll={openList}
      />
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  body: { gap: spacing.s6, padding: spacing.s4 },
  action: { flex: 1, gap: spacing.s3 },
}));
