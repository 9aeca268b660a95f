import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';

interface InlineLinkProps {
  onPress: () => unknown;
  underlined?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A link inside a sentence, in the sentence's own size. Colour alone wouldn't tell everybody that it is one. */
export function InlineLink({ onPress, underlined = false, testID, children }: InlineLinkProps) {
  const { colors, typescale } = useTheme();
  const mark = underlined
    ? ({ textDecorationLine: 'underline' } as const)
    : { fontFamily: typescale['Sub3-Semi'].fontFamily };
  return (
    <Text
      role="link"
      testID={testID}
      style={[{ color: colors.B07 }, mark]}
      onPress={() => onPress()}
    >
      {children}
    </Text>
  );
}
