/*
 * Stacks an upper-case label over its value, both in the fixed colour W01, as one entry of the
 * goal card's details.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface InfoProps {
  label: string;
  /**
   * Shown as it is, so amounts and dates have to be formatted by the caller.
   */
  value: string;
  /**
   * Goes to the outer view and places the pair as a whole.
   */
  style?: StyleProp<ViewStyle>;
}

/** A figure under its name, on a dark card. */
export function Info({ label, value, style }: InfoProps) {
  const { fonts, spacing } = useTheme();
  return (
    <View style={style}>
      <ZUITextView upperCase variant="Label4-Wide" color="W01">
        {label}
      </ZUITextView>
      <ZUITextView
        variant="Sub3-Semi"
        color="W01"
        style={[fonts.figures, { marginTop: spacing.s1 }]}
      >
        {value}
      </ZUITextView>
    </View>
  );
}
