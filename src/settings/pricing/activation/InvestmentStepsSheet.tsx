/*
 * Shows a numbered list of translated steps in a bottom sheet. It keeps no state: the parent
 * decides through isVisible whether it is open and has to react to onDismiss.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface InvestmentStepsSheetProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** How somebody comes to their first share. */
export function InvestmentStepsSheet({ isVisible, onDismiss }: InvestmentStepsSheetProps) {
  const styles = useStyles();
  // The text of a step is also its key, so no two steps of a translation may be the same. Numbers
  // come from the position: the first step has index 0 and shows 1.
  const { caption, steps } = useActTranslations().marketing_promo_screen.investment_steps_modal;
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={caption} onDismiss={onDismiss}>
      <View role="list" style={styles.steps}>
        {steps.map((step, index) => (
          <View key={step} role="listitem" style={styles.step}>
            <View style={styles.number}>
              <ZUITextView variant="Sub3-Semi" color="B07">
                {index + 1}
              </ZUITextView>
            </View>
            <ZUITextView style={styles.text}>{step}</ZUITextView>
          </View>
        ))}
      </View>
    </ZUIBottomSheetModal>
  );
}

/**
 * The number keeps its 32 by 32 circle, while the text takes the rest of the row and wraps there.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  steps: { gap: spacing.s4, marginTop: spacing.s4 },
  step: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  number: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.max,
    backgroundColor: colors.primaryContainerLow,
  },
  text: { flex: 1 },
}));
