import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import type { Chip } from './fundingStatus';

const tones = {
  waiting: { background: 'R01', color: 'R02' },
  settled: { background: 'B06', color: 'B03' },
  moving: { background: 'G01', color: 'G02' },
  good: { background: 'GR01', color: 'GR02' },
} as const;

export function StatusChip({ text, tone, testID }: Chip & { testID?: string }) {
  const styles = useStyles();
  const { colors } = useTheme();
  const { background, color } = tones[tone];
  return (
    <View style={[styles.chip, { backgroundColor: colors[background] }]}>
      <ZUITextView variant="Caption1-Semi" color={color} testID={testID}>
        {text}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ radius, spacing }) => ({
  chip: {
    flexShrink: 1,
    paddingHorizontal: spacing.s2,
    paddingVertical: spacing.s1,
    borderRadius: radius.s,
  },
}));
