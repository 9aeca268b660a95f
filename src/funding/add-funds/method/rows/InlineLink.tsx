/*
 * Draws a link as a Text rather than a View, so that it flows and wraps with the sentence it is
 * nested in.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';

interface InlineLinkProps {
  onPress: () => unknown;
  testID?: string;
  children?: ReactNode;
}

/** Words to press inside a sentence. */
export function InlineLink(props: InlineLinkProps) {
  return <Text {...props} role="link" style={useStyles().link} />;
}

const useStyles = makeStyles(({ colors }) => ({
  link: { color: colors.B07, textDecorationLine: 'underline' },
}));
