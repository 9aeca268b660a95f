import { ScrollView, View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { formatCurrencyAmount } from '@/localisation/amounts';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { ConversionText } from '@/shared/funding/AmountNotes';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { reviewModalTestIds } from './testIds';

interface ActFundWithdrawReviewModalProps {
  isVisible: boolean;
  isWealthTransfer: boolean;
  amount: string;
  currency: string;
  /** Of the portfolio that gets it. */
  targetCurrency?: string;
  /** The portfolio's name, or bank and account number. */
  destination: string;
  /** What becomes of the customer's tier. */
  tierText?: string;
  /** What becomes of the recurring buys that the account pays for. */
  failingText?: string;
  isBusy: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
}

/** Shows once more what leaves the account and where it goes. */
export function ActFundWithdrawReviewModal({
  isVisible,
  isWealthTransfer,
  amount,
  currency,
  targetCurrency,
  destination,
  tierText,
  failingText,
  isBusy,
  onConfirm,
  onDismiss,
}: ActFundWithdrawReviewModalProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { general } = useTranslations();
  const { fund_withdrawal_screen } = useActTranslations();
  const texts = fund_withdrawal_screen.review_modal;
  const close = () => {
    if (!isBusy) onDismiss();
  };
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={texts.caption}
      statusBarColor={colors.G01}
      onHardwareBackPress={close}
    >
      <View style={styles.page}>
        <View style={styles.header}>
          <ZUIIconButton
            aria-label={general.close_cta}
            icon={Cancel}
            iconColor="B01"
            size={20}
            disabled={isBusy}
            style={styles.close}
            onPress={close}
          />
        </View>
        <ScrollView contentContainerStyle={styles.content}>
          <ZUITextView role="heading" variant="Body2-Reg" color="B03" style={styles.centred}>
            {isWealthTransfer ? texts.transfer_caption : texts.caption}
          </ZUITextView>
          <ZUITextView variant="Price2-Reg" style={styles.centred}>
            {formatCurrencyAmount(amount, currency)}
          </ZUITextView>
          <ConversionText
            from={currency}
            to={targetCurrency}
            amount={amount}
            style={styles.centred}
          />
          <View style={styles.summary}>
            <SummaryRows
              rows={[
                { label: texts.from_text, value: texts.account_text },
                { label: texts.to_text, value: destination },
              ]}
            />
          </View>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
            {isWealthTransfer ? texts.transfer_note_text : texts.note_text}
          </ZUITextView>
          {failingText && (
            <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
              {failingText}
            </ZUITextView>
          )}
          {tierText && (
            <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
              {tierText}
            </ZUITextView>
          )}
        </ScrollView>
        <View style={styles.footer}>
          <ZUIButton
            showLoader={isBusy}
            testID={reviewModalTestIds.CONFIRM_CTA}
            onPress={onConfirm}
          >
            {texts.confirm_cta}
          </ZUIButton>
        </View>
      </View>
    </FullScreenModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  header: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: spacing.s2 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  content: { gap: spacing.s3, padding: spacing.s4 },
  centred: { textAlign: 'center' },
  summary: { marginVertical: spacing.s4 },
  footer: { padding: spacing.s4, paddingBottom: spacing.s8 },
}));
