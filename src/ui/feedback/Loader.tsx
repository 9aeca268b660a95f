import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { Spinner } from '@/ui/surfaces/Spinner';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface LoaderProps {
  /** Older screens name theirs. The colours come from the theme in force. */
  theme?: 'light' | 'dark' | 'at';
  text?: string;
  color?: string;
  size?: 'small' | 'large';
  /** Veils what lies behind it. */
  withOverlay?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const sizes = { small: 24, large: 40 };

/** Fills its place and turns in the middle while something loads. */
export function Loader({
  text,
  color,
  size = 'large',
  withOverlay = false,
  style,
  testID,
}: LoaderProps) {
  const { colors } = useTheme();
  const styles = useStyles();
  const { loading_text } = useTranslations().splash_screen;
  return (
    <View
      role="progressbar"
      aria-label={text ?? loading_text}
      testID={testID}
      style={[styles.loader, withOverlay && styles.overlay, style]}
    >
      <Spinner color={color ?? colors.B07} size={sizes[size]} />
      {text && <ZUITextView color="B03">{text}</ZUITextView>}
    </View>
  );
}

/** In the middle of an area that is still empty. */
export { Loader as DefaultInlineLoader };

/** Covers its page while the page loads. */
export function FullScreenLoader(props: Pick<LoaderProps, 'theme' | 'testID'>) {
  const styles = useStyles();
  return <Loader {...props} style={styles.cover} />;
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  loader: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s3,
    padding: spacing.s4,
  },
  overlay: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: `${colors.G01}CC` },
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: colors.G01 },
}));
