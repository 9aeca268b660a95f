/*
 * Offers a single labelled switch in a bottom sheet. It keeps no state: visibility and switch
 * position come from the caller, who must update them in answer to onDismiss and onToggle.
 */
import { View } from 'react-native';

import { ZUIToggleSwitch } from '@/ui/controls/ZUIToggleSwitch';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface ToggleInvestmentLineBottomSheetProps {
  visible: boolean;
  onDismiss: () => void;
  caption: string;
  toggleLabel: string;
  /**
   * The switch shows this value, so it moves only once the caller passes the new one.
   */
  toggleValue: boolean;
  onToggle: (isOn: boolean) => void;
}

export function ToggleInvestmentLineBottomSheet({
  visible,
  onDismiss,
  caption,
  toggleLabel,
  toggleValue,
  onToggle,
}: ToggleInvestmentLineBottomSheetProps) {
  const styles = useStyles();
  // The label is given twice, as text beside the switch and as the switch's own accessible name.
  return (
    <ZUIBottomSheet isVisible={visible} title={caption} onDismiss={onDismiss}>
      <View style={styles.row}>
        <ZUITextView variant="Body2-Reg" style={styles.label}>
          {toggleLabel}
        </ZUITextView>
        <ZUIToggleSwitch
          aria-label={toggleLabel}
          isOn={toggleValue}
          onToggle={onToggle}
          hitSlop={10}
        />
      </View>
    </ZUIBottomSheet>
  );
}

/**
 * The label takes all spare width, which pushes the switch to the far end.
 */
const useStyles = makeStyles(({ spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4, minHeight: spacing.s11 },
  label: { flex: 1 },
}));
