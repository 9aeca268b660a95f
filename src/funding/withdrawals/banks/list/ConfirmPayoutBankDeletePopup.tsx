/*
 * Asks for a second thought before a bank account that receives payouts is deleted, and names the
 * portfolios concerned. It holds no state: the caller decides when it is visible and what both
 * answers do, and must hide it afterwards.
 */
import { View } from 'react-native';

import { ArrowRight } from '@/forms-charts/icons/ArrowRight';
import { useTranslations } from '@/localisation/context';
import { ChoicePopup } from '@/ui/sheets/ChoicePopup';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

export interface ConfirmPayoutBankDeletePopupProps {
  visible: boolean;
  /**
   * Left out, it counts as an empty list and the rows between the two texts disappear.
   */
  portfolioNames?: readonly string[];
  /** What else ends with the account. */
  endingText?: string;
  onConfirm: () => void;
  /**
   * Serves the cancel button as well as closing the popup in another way, so both count as a
   * refusal.
   */
  onDismiss: () => void;
}

/** Before an account goes that dividends are paid into. */
export function ConfirmPayoutBankDeletePopup({
  visible,
  portfolioNames = [],
  endingText,
  onConfirm,
  onDismiss,
}: ConfirmPayoutBankDeletePopupProps) {
  const styles = useStyles();
  const texts = useTranslations().payout_bank_delete_popup;
  // The rows are keyed by position, so two portfolios with the same name don't clash. They hold no
  // state that a changed order could mix up.
  return (
    <ChoicePopup
      isVisible={visible}
      label={texts.title_text}
      primaryText={texts.delete_cta}
      secondaryText={texts.cancel_cta}
      onPrimaryPress={onConfirm}
      onSecondaryPress={onDismiss}
      onDismiss={onDismiss}
    >
      <View style={styles.column}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {texts.title_text}
        </ZUITextView>
        <ZUITextView>{texts.info_text}</ZUITextView>
        {portfolioNames.map((name, index) => (
          <View key={index} style={styles.row}>
            <ZUIIcon source={ArrowRight} size={16} color="B03" />
            <ZUITextView variant="Sub3-Semi" style={styles.name}>
              {name}
            </ZUITextView>
          </View>
        ))}
        <ZUITextView>{texts.delete_description_text}</ZUITextView>
        {endingText && <ZUITextView>{endingText}</ZUITextView>}
        <ZUITextView>{texts.confirmation_text}</ZUITextView>
      </View>
    </ChoicePopup>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  column: { gap: spacing.s3 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  name: { flex: 1 },
}));
