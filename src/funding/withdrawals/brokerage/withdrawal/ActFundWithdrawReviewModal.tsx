import { ScrollView, View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { formatCurrencyWithNegative, getCurrencySymbol } from '@/localisation/amounts';
import { useActTranslations, useTranslations } from '@/localisation/context';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { reviewModalTestIds } from './testIds';

interface ActFundWithdrawReviewModalProps {
  isVisible: boolean;
  isWealthTransfer: boolean;
  amount: string;
  currency: string;
  /** The portfolio's name, or bank and account number. */
  destination: string;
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
  destination,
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
  const rows = [
    [texts.from_text, texts.account_text],
    [texts.to_text, destination],
  ] as const;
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
            {formatCurrencyWithNegative(getCurrencySymbol(currency), amount)}
          </ZUITextView>
          <View style={styles.card}>
            {rows.map(([label, value], index) => (
              <View key={label}>
                {index > 0 && <ZUIDivider style={styles.divider} />}
                <View style={styles.row}>
                  <ZUITextView variant="Body2-Reg" color="B03">
                    {label}
                  </ZUITextView>
                  <ZUITextView variant="Sub3-Semi" style={styles.value}>
                    {value}
                  </ZUITextView>
                </View>
              </View>
            ))}
          </View>
          <ZUITextView variant="Caption1-Reg" color="B03" style={styles.centred}>
            {isWealthTransfer ? texts.transfer_note_text : texts.note_text}
          </ZUITextView>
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

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  header: { flexDirection: 'row', justifyContent: 'flex-end', paddingHorizontal: spacing.s2 },
  close: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  content: { gap: spacing.s3, padding: spacing.s4 },
  centred: { textAlign: 'center' },
  card: {
    marginVertical: spacing.s4,
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  row: { flexDirection: 'row', gap: spacing.s4, paddingVertical: spacing.s4 },
  divider: { marginHorizontal: 0 },
  value: { flex: 1, textAlign: 'right' },
  footer: { padding: spacing.s4, paddingBottom: spacing.s8 },
}));
