import { View } from 'react-native';

import { ConfirmationPopupTestIDs as testIds } from '@/funding/withdrawals/shared/testIds';
import { Cancel } from '@/forms-charts/icons/Cancel';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { ActionBar } from '@/ui/bars/ActionBar';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUIIconButton } from '@/ui/press/ZUIIconButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface ConfirmationPopupProps {
  isVisible: boolean;
  /** With its sign. */
  amount: string;
  from: string;
  to: string;
  isWhole: boolean;
  /** The amount depends on the exchange rate of the day. */
  isEstimate: boolean;
  onConfirm: () => void;
  onDismiss: () => void;
}

/** Shows on a page of its own what is about to leave, and for where. */
export function ConfirmationPopup({
  isVisible,
  amount,
  from,
  to,
  isWhole,
  isEstimate,
  onConfirm,
  onDismiss,
}: ConfirmationPopupProps) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { withdraw_funds_screen: texts, general } = useTranslations();
  const popup = texts.confirm_popup;
  const title = interpolate(popup.caption, { amount });
  const rows = [
    [texts.withdraw_from_caption, from],
    [texts.amount_label, amount],
    [texts.withdraw_to_caption, to],
  ];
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
      <View style={styles.page}>
        <ZUITextView role="heading" variant="Price4-Reg">
          {title}
        </ZUITextView>
        {isWhole && <ZUITextView color="B03">{popup.full_description}</ZUITextView>}
        <View style={styles.card}>
          {rows.map(([label, value], index) => (
            <View key={label} style={[styles.row, index > 0 && styles.divided]}>
              <ZUITextView color="B03">{label}</ZUITextView>
              <ZUITextView variant="Sub3-Semi" style={styles.value}>
                {value}
              </ZUITextView>
            </View>
          ))}
        </View>
        {isEstimate && (
          <ZUITextView
            testID={testIds.FX_ESTIMATE_TEXT}
            variant="Caption1-Reg"
            color="B03"
            style={styles.estimate}
          >
            {interpolate(popup.fx_estimate_text, { amount })}
          </ZUITextView>
        )}
      </View>
      <ActionBar>
        <ZUIButton containerStyle={styles.button} onPress={onConfirm}>
          {popup.confirm_cta}
        </ZUIButton>
      </ActionBar>
    </FullScreenModal>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  bar: {
    height: 56,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingHorizontal: spacing.s4,
    backgroundColor: colors.G01,
  },
  page: { flex: 1, gap: spacing.s4, padding: spacing.s4, backgroundColor: colors.G01 },
  card: {
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.m,
    backgroundColor: colors.W02,
  },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s4,
    paddingVertical: spacing.s3,
  },
  divided: { borderTopWidth: 1, borderColor: colors.B06 },
  value: { flexShrink: 1, textAlign: 'right' },
  estimate: { textAlign: 'center' },
  button: { flex: 1 },
}));
