import { BlurView } from 'expo-blur';
import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { LockDrawing } from '@/assets/vectors/LockDrawing';
import { setInert } from '@/ui/hooks/setInert';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const DEFAULT_HEIGHT = 420;

interface BlurredViewProps {
  isBlurred: boolean;
  title: string;
  description: string;
  buttonText: string;
  onButtonPress: () => void;
  /** How much of the content shines through; the rest is cut off. */
  height?: number;
  /** Above the message, which otherwise stands in the middle. */
  contentMarginTop?: number;
  children: ReactNode;
}

/** Keeps its content from eyes, fingers, keyboard and screen readers, and says how to get at it. */
export function BlurredView({
  isBlurred,
  title,
  description,
  buttonText,
  onButtonPress,
  height = DEFAULT_HEIGHT,
  contentMarginTop,
  children,
}: BlurredViewProps) {
  const styles = useStyles();
  const { isDark } = useTheme();
  if (!isBlurred) return children;
  return (
    <View style={[styles.frame, { minHeight: height }]}>
      {/* Android only tints, which would leave the content readable: it gets none. */}
      {Platform.OS === 'android' ? (
        <View style={styles.veil} />
      ) : (
        <>
          <View aria-hidden ref={(view) => setInert(view, true)} style={styles.content}>
            {children}
          </View>
          <BlurView
            intensity={45}
            tint={isDark ? 'dark' : 'light'}
            style={StyleSheet.absoluteFill}
          />
        </>
      )}
      <View
        style={[
          styles.message,
          contentMarginTop !== undefined && { marginTop: contentMarginTop, marginBottom: 'auto' },
        ]}
      >
        <LockDrawing width={100} height={76} />
        <ZUITextView role="heading" variant="Price4-Reg" style={styles.text}>
          {title}
        </ZUITextView>
        <ZUITextView color="B03" style={styles.text}>
          {description}
        </ZUITextView>
        <ZUIButton size="medium" containerStyle={styles.button} onPress={onButtonPress}>
          {buttonText}
        </ZUIButton>
      </View>
    </View>
  );
}

const useStyles = makeStyles(({ card, colors, radius, spacing }) => ({
  frame: { justifyContent: 'center', overflow: 'hidden', borderRadius: radius.m },
  content: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: colors.B06 },
  message: {
    ...card,
    alignItems: 'center',
    gap: spacing.s2,
    margin: spacing.s6,
    padding: spacing.s5,
  },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: spacing.s3 },
}));
