import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface EmptyGroupProps {
  caption: string;
  description: string;
  ctaText: string;
  onPress: () => void;
}

/** What stands where a customer has no portfolios yet. */
export function EmptyGroup({ caption, description, ctaText, onPress }: EmptyGroupProps) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <EmptyDrawing />
      <ZUITextView role="heading" variant="Price4-Reg" style={[styles.text, styles.caption]}>
        {caption}
      </ZUITextView>
      <ZUITextView variant="Body2-Reg" color="B03" style={styles.text}>
        {description}
      </ZUITextView>
      <ZUIButton containerStyle={styles.button} onPress={onPress}>
        {ctaText}
      </ZUIButton>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  page: {
    alignItems: 'center',
    gap: spacing.s2,
    paddingTop: spacing.s16,
    paddingHorizontal: spacing.s10,
  },
  caption: { marginTop: spacing.s6 },
  text: { textAlign: 'center' },
  button: { marginTop: spacing.s4, minWidth: 200 },
}));
