import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { RowGroup } from '@/trade/orders/recurring/RowGroup';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface EditRecurringBuyModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  ticker: string;
  onEdit: () => void;
  onDelete: () => void;
  onSkip: () => void;
}

/** What can be done with one recurring buy. */
export function EditRecurringBuyModal({
  isVisible,
  onDismiss,
  ticker,
  onEdit,
  onDelete,
  onSkip,
}: EditRecurringBuyModalProps) {
  const styles = useStyles();
  const texts = useActTranslations().recurring_buy_screen.editModal;
  const rows = [
    { label: texts.edit_text, onPress: onEdit },
    { label: texts.delete_text, onPress: onDelete },
    { label: texts.skip_text, onPress: onSkip },
  ];
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={interpolate(texts.modal_header, { ticker })}
      onDismiss={onDismiss}
    >
      <ZUITextView color="B03" style={styles.question}>
        {texts.modal_desc}
      </ZUITextView>
      <RowGroup>
        {rows.map(({ label, onPress }) => (
          <AnimatedRipple
            key={label}
            role="button"
            aria-label={undefined}
            scaleOnPress={false}
            style={styles.row}
            onPress={onPress}
          >
            <ZUITextView variant="Sub3-Semi" style={styles.label}>
              {label}
            </ZUITextView>
            <ZUIIcon source={CaretRight} size={12} color="B07" />
          </AnimatedRipple>
        ))}
      </RowGroup>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  question: { marginBottom: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, padding: spacing.s4 },
  label: { flex: 1 },
}));
