/*
 * Shows a drawing, a text and a button for a customer who holds investments but has linked none to
 * the goal. It neither reads the store nor logs the press, so both stay with the parent, which
 * does its work in onCtaPress.
 */
import { View } from 'react-native';

import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { useActTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface LinkedInvestmentsEmptyViewProps {
  onCtaPress: () => void;
  testID?: string;
}

export function LinkedInvestmentsEmptyView({
  onCtaPress,
  testID,
}: LinkedInvestmentsEmptyViewProps) {
  const styles = useStyles();
  const texts = useActTranslations().goals_screen;
  return (
    <View testID={testID} style={styles.view}>
      <EmptyDrawing />
      <ZUITextView variant="Price4-Reg" style={styles.centred}>
        {texts.nothing_linked_text}
      </ZUITextView>
      <ZUIButton uppercase containerStyle={styles.button} onPress={onCtaPress}>
        {texts.link_assets_cta}
      </ZUIButton>
    </View>
  );
}

/**
 * The column centres its children, so the button needs stretch to take the full width.
 */
const useStyles = makeStyles(({ spacing }) => ({
  view: { alignItems: 'center', gap: spacing.s4, paddingVertical: spacing.s6 },
  centred: { textAlign: 'center' },
  button: { alignSelf: 'stretch' },
}));
