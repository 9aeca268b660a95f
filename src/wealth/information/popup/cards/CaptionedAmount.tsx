import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CaptionedAmountProps {
  caption: string;
  amount: string;
  note: string;
  /** The one amount that the card is about. */
  isResult?: boolean;
}

/** An amount between what it is and how it comes about. */
export function CaptionedAmount({ caption, amount, note, isResult }: CaptionedAmountProps) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <ZUITextView variant="Label4-Wide" color="B03" upperCase>
        {caption}
      </ZUITextView>
      <ZUITextView variant={isResult ? 'Price2-Reg' : 'Sub2-Semi'} style={styles.amount}>
        {amount}
      </ZUITextView>
      <ZUITextView variant="Caption1-Reg" color="B02">
        {note}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  block: { gap: spacing.s1 },
  amount: { fontVariant: ['tabular-nums'] },
}));
