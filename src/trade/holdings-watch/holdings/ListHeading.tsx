/*
 * Draws a pair of titles at the two ends of a row above a list, and joins several names into one
 * such title.
 */
import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface ListHeadingProps {
  left: string;
  right: string;
}

/**
 * The separator goes between labels only: three give "a | b | c", and a single one comes out
 * unchanged.
 */
export const joinLabels = (...labels: string[]) => labels.join(' | ');

/** Says what the figures of the rows below are. */
export function ListHeading({ left, right }: ListHeadingProps) {
  const { spacing } = useTheme();
  // Both texts may shrink, so long titles wrap within the row instead of pushing each other out of
  // it.
  return (
    <View
      style={{
        flexDirection: 'row',
        justifyContent: 'space-between',
        gap: spacing.s2,
        marginTop: spacing.s3,
      }}
    >
      <ZUITextView variant="Caption1-Reg" color="B03" style={{ flexShrink: 1 }}>
        {left}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B03" style={{ flexShrink: 1, textAlign: 'right' }}>
        {right}
      </ZUITextView>
    </View>
  );
}
