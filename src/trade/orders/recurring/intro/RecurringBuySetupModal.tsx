import { ScrollView, View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { useStartSetup } from '@/trade/orders/recurring/useStartSetup';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUISurface } from '@/ui/surfaces/ZUISurface';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface RecurringBuySetupModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  showReadyCta?: boolean;
}

/** The steps of setting a recurring buy up. */
export function RecurringBuySetupModal({
  isVisible,
  onDismiss,
  showReadyCta = true,
}: RecurringBuySetupModalProps) {
  const styles = useStyles();
  const { how_to_card, ready_cta } = useActTranslations().recurring_buy_screen;
  const startSetup = useStartSetup();
  return (
    <ZUIBottomSheetModal
      isVisible={isVisible}
      title={how_to_card.cardTitle}
      scrollable={false}
      style={showReadyCta && styles.withFooter}
      onDismiss={onDismiss}
    >
      <ScrollView style={styles.steps}>
        {how_to_card.steps.map(({ title, desc }, index, steps) => (
          <View key={title} accessible style={styles.step}>
            <View style={styles.rail}>
              <View style={styles.number}>
                <ZUITextView variant="Caption1-Semi" color="W01">
                  {index + 1}
                </ZUITextView>
              </View>
              {index < steps.length - 1 && <View style={styles.line} />}
            </View>
            <View style={styles.texts}>
              <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
              <ZUITextView variant="Body2-Reg" color="B03">
                {desc}
              </ZUITextView>
            </View>
          </View>
        ))}
      </ScrollView>
      {showReadyCta && (
        <ZUISurface elevation={4} style={styles.footer}>
          <ZUIButton
            uppercase
            size="large"
            onPress={() => {
              onDismiss();
              startSetup();
            }}
          >
            {ready_cta}
          </ZUIButton>
        </ZUISurface>
      )}
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  withFooter: { paddingBottom: 0, backgroundColor: colors.W02 },
  footer: {
    marginHorizontal: -spacing.s6,
    paddingHorizontal: spacing.s6,
    paddingVertical: spacing.s4,
  },
  steps: { flexGrow: 0 },
  step: { flexDirection: 'row', gap: spacing.s3 },
  rail: { alignItems: 'center' },
  number: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: colors.B07,
  },
  line: { flex: 1, width: 1, backgroundColor: colors.B05 },
  texts: { flex: 1, paddingBottom: spacing.s6 },
}));
