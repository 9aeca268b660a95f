/*
 * Draws a logo in a fixed frame, led by a state that starts at loading and ends as loaded or
 * failed. While loading, the placeholder and the logo are both mounted, because the logo must be
 * rendered for its load events to arrive.
 */
import type { ImageProps } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Bank } from '@/forms-charts/icons/Bank';
import { AppImage } from '@/ui/images/AppImage';
import { useTheme } from '@/ui/theme/useTheme';

const DEFAULT_SIZE = 24;

/**
 * An object needs a uri that isn't empty, so { uri: '' } counts as missing, while any non-zero
 * number or non-empty string passes.
 */
const isMissing = (source: ImageProps['source']) =>
  !source || (typeof source === 'object' && !('uri' in source && source.uri));

/** A bank's logo. A plain bank stands in its place until it has loaded, and for good when it can't be. */
export function BankImage({ source, style, onLoad, onError, ...image }: ImageProps) {
  const { colors } = useTheme();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const hasLogo = !isMissing(source) && state !== 'failed';
  // Wrapping style in an array makes flatten return an object even when style is undefined. Only a
  // numeric width sizes the placeholder; '50%' gives 24.
  const { width } = StyleSheet.flatten([style]);
  return (
    <View style={[styles.frame, style]}>
      {(!hasLogo || state === 'loading') && (
        <Bank
          width={typeof width === 'number' ? width : DEFAULT_SIZE}
          color={colors.materialOutline}
        />
      )}
      {hasLogo && (
        <AppImage
          contentFit="contain"
          {...image}
          source={source}
          style={StyleSheet.absoluteFill}
          onLoad={(event) => {
            setState('loaded');
            onLoad?.(event);
          }}
          onError={(error) => {
            setState('failed');
            onError?.(error);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: DEFAULT_SIZE, height: DEFAULT_SIZE, overflow: 'hidden' },
});
