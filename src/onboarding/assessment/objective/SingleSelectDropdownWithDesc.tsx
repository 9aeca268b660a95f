/*
 * Sets a question above a dropdown, keeping desc and style for itself and handing the other props
 * on unchanged.
 */
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUISingleSelectDropdown } from '@/ui/fields/ZUISingleSelectDropdown';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { spacing } from '@/ui/theme/tokens';

/**
 * Fixes the dropdown's value type to string. Its own style prop is left out below, since style
 * here goes to the wrapping view.
 */
type DropdownProps = ComponentProps<typeof ZUISingleSelectDropdown<string>>;

/** A dropdown under its question. */
export function SingleSelectDropdownWithDesc({
  desc,
  style,
  ...dropdown
}: Omit<DropdownProps, 'style'> & { desc: string; style?: StyleProp<ViewStyle> }) {
  return (
    <View style={style}>
      <ZUITextView variant="ML-Wide" style={{ marginBottom: spacing.s3 }}>
        {desc}
      </ZUITextView>
      <ZUISingleSelectDropdown {...dropdown} />
    </View>
  );
}
