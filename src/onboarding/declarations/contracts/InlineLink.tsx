/*
 * Renders a nested Text that can be pressed, so the link flows and wraps with the words around it
 * and inherits their font; only colour and underline are set here.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

interface InlineLinkProps {
  /**
   * Called without arguments: the press event isn't passed on.
   */
  onPress: () => unknown;
  underlined?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A link inside a sentence, in the sentence's own type. */
export function InlineLink({ onPress, underlined = false, testID, children }: InlineLinkProps) {
  const { colors } = useTheme();
  return (
    <Text
      role="link"
      testID={testID}
      style={{ color: colors.B07, textDecorationLine: underlined ? 'underline' : 'none' }}
      onPress={() => onPress()}
    >
      {children}
    </Text>
  );
}
