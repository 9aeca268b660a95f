/*
 * Draws a line of caller-supplied text beside a small information icon.
 */
import { View } from 'react-native';

import { Information } from '@/forms-charts/icons/Information';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { RecieveFundsTextTestIDs as testIds } from './testIds';

interface RecieveFundsTextProps {
  text: string;
  /**
   * Tints the icon alone; the text stays B03, so the two match only by default.
   */
  iconColor?: ColorName;
}

/** Says when the money arrives. */
export function RecieveFundsText({ text, iconColor = 'B03' }: RecieveFundsTextProps) {
  const styles = useStyles();
  return (
    <View style={styles.line}>
      <ZUIIcon source={Information} size={16} color={iconColor} />
      <ZUITextView
        testID={testIds.RECEIVE_FUNDS_TEXT}
        variant="Caption1-Reg"
        color="B03"
        style={styles.text}
      >
        {text}
      </ZUITextView>
    </View>
  );
}

/**
 * Flex confines the text to the width the icon leaves, so a long sentence wraps instead of running
 * past the row.
 */
const useStyles = makeStyles(({ spacing }) => ({
  line: { flexDirection: 'row', gap: spacing.s2 },
  text: { flex: 1 },
}));
