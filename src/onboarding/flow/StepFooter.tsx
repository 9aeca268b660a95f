import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZUIButton } from '@/ui/press/ZUIButton';
import { useTheme } from '@/ui/theme/useTheme';

import type { StepFooterProps } from './step';

/** The main button of a step, at the bottom of the page. */
export function StepFooter({ primaryText, onPrimarySubmit, disabled }: StepFooterProps) {
  const { spacing } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={{ padding: spacing.s6, paddingBottom: spacing.s6 + bottom }}>
      <ZUIButton disabled={disabled} onPress={onPrimarySubmit}>
        {primaryText}
      </ZUIButton>
    </View>
  );
}
