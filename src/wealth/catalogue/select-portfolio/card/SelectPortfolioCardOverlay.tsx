import { StyleSheet, View } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { AppSupportedThemes } from '@/ui/theme/useAppTheme';
import { makeStyles } from '@/ui/theme/useTheme';

export const testIDs = addPackage({
  CONTAINER: 'overlay_container',
  TITLE: 'overlay_title',
  DESCRIPTION: 'overlay_description',
});

interface SelectPortfolioCardOverlayProps {
  visible: boolean;
  title: string;
  description: string;
  /** Callers of both designs name it; this one follows the system. */
  screenTheme?: AppSupportedThemes;
}

/** Lies over the card of a portfolio that can't be chosen, and says why. */
export function SelectPortfolioCardOverlay({
  visible,
  title,
  description,
}: SelectPortfolioCardOverlayProps) {
  const styles = useStyles();
  if (!visible) return null;
  return (
    <View testID={testIDs.CONTAINER} style={styles.layer}>
      <View style={styles.veil} />
      <ZUITextView upperCase variant="Label2-Wide" testID={testIDs.TITLE}>
        {title}
      </ZUITextView>
      <ZUITextView
        variant="Caption1-Semi"
        color="B02"
        testID={testIDs.DESCRIPTION}
        style={styles.text}
      >
        {description}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.s4,
  },
  veil: { ...StyleSheet.absoluteFill, opacity: 0.88, backgroundColor: colors.G01 },
  text: { lineHeight: 16, textAlign: 'center' },
}));
