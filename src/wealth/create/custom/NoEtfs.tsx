/*
 * Fills the place of missing ETFs with a drawing, an announced text and, where there is something
 * to do, a button. The words come from the caller.
 */
import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface NoEtfsProps {
  text: string;
  /**
   * Required even without `onPress`, though it is then not shown.
   */
  ctaText: string;
  /** Without it there is no button. */
  onPress?: () => void;
}

/** Stands in for an empty list or cart. */
export function NoEtfs({ text, ctaText, onPress }: NoEtfsProps) {
  const styles = useStyles();
  // `onPress` is both the condition for the button and its action. It is called through an arrow,
  // so the press event does not reach the caller's function.
  return (
    <View style={styles.area}>
      <EmptyDrawing />
      <Announced>
        <ZUITextView variant="Sub2-Semi" style={styles.text}>
          {text}
        </ZUITextView>
      </Announced>
      {onPress && (
        <ZUIButton uppercase variant="outlined" onPress={() => onPress()}>
          {ctaText}
        </ZUIButton>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  area: { alignItems: 'center', gap: spacing.s6, padding: spacing.s6, paddingTop: spacing.s16 },
  text: { textAlign: 'center' },
}));
