import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { Cancel } from '@/forms-charts/icons/Cancel';
import { ConfirmationPopupTestIDs as testIds } from '@/funding/withdrawals/shared/testIds';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ActionBar } from '@/ui/bars/ActionBar';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { SummaryRows } from '@/ui/surfaces/SummaryRows';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface ConfirmationPopupProps {
  isVisible: boolean;
  /** With its sign. Without one it is all that there is. */
  amount?: string;
  from: string;
  to: string;
  /** What becomes of the portfolio. */
  note?: string;
  /** What becomes of the customer's tier. */
  tierText?: string;
  /** Says so where the amount depends on an exchange rate to come. */
  estimate?: string;
  onConfirm: () => void;
  onDismiss: () => void;
  /** What else it leads to. */
  children: ReactNode;
}

/** Shows on a page of its own what is about to leave, and for where. */
export function ConfirmationPopup({
  isVisible,
  amount,
  from,
  to,
  note,
  tierText,
  estimate,
  onConfirm,
  onDismiss,
  children,
}: ConfirmationPopupProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { withdraw_funds_screen: texts, general } = useTranslations();
  const popup = texts.confirm_popup;
  const title = amount ? interpolate(popup.caption, { amount }) : popup.whole_caption;
  return (
    <FullScreenModal
      isVisible={isVisible}
      label={title}
      statusBarColor={colors.G01}
      testID={testIds.CONTAINER}
      onHardwareBackPress={onDismiss}
    >
      <View style={styles.bar}>
        <ZUIIconButton
          icon={Cancel}
          size={16}
          iconColor={colors.B01}
          aria-label={general.close_cta}
          onPress={onDismiss}
        />
      </View>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {title}
        </ZUITextView>
        {note && <ZUITextView color="B03">{note}</ZUITextView>}
        {tierText && <ZUITextView color="B03">{tierText}</ZUITextView>}
        {children}
        <SummaryRows
          rows={[
            { label: texts.withdraw_from_caption, value: from },
            { label: texts.amount_label, value: amount },
            { label: texts.withdraw_to_caption, value: to },
          ]}
        />
        {estimate && (
          <ZUITextView
            testID={testIds.FX_ESTIMATE_TEXT}
            variant="Caption1-Reg"
            color="B03"
            style={styles.estimate}
          >
            {estimate}
          </ZUITextView>
        )}
      </ScrollView>
      <ActionBar>
        <ZUIButton containerStyle={styles.button} onPress={onConfirm}>
          {popup.confirm_cta}
        </ZUIButton>
      </ActionBar>
    </FullScreenModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  bar: {
    height: 56,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.G01,
  },
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { gap: spacing.s4, padding: spacing.s4 },
  estimate: { textAlign: 'center' },
  button: { flex: 1 },
}));
