import { useState } from 'react';
import { type RefreshControlProps, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { Spinner } from '@/ui/surfaces/Spinner';
import { useTheme } from '@/ui/theme/useTheme';

/** How far the list is pulled until it loads anew. */
const ENOUGH = 64;

/**
 * Browsers have no such control. Fingers pull; whoever moves by keyboard finds a button before the list, which
 * shows while it has the focus. The list hands itself over as the child, and its style.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  progressViewOffset = 0,
  style,
  children,
}: RefreshControlProps) {
  const { kit, splash_screen } = useTranslations();
  const { colors, shadows } = useTheme();
  const [start, setStart] = useState<number>();
  const [pull, setPull] = useState(0);
  const [hasFocus, setFocus] = useState(false);
  const { flex, width, height, maxHeight }: ViewStyle = StyleSheet.flatten(style) ?? {};
  const shown = refreshing ? ENOUGH : pull;
  return (
    <View
      style={[styles.frame, { flex, width, height, maxHeight }]}
      onTouchStart={({ currentTarget, nativeEvent }) => {
        const list = (currentTarget as unknown as HTMLElement).lastElementChild as HTMLElement;
        // Else some browsers load the whole page anew.
        list.style.overscrollBehaviorY = 'contain';
        setStart(list.scrollTop <= 0 ? nativeEvent.touches[0]?.pageY : undefined);
      }}
      onTouchMove={({ nativeEvent }) => {
        const y = nativeEvent.touches[0]?.pageY;
        if (start !== undefined && y !== undefined) setPull(Math.max(0, (y - start) / 2));
      }}
      onTouchEnd={() => {
        if (pull >= ENOUGH) onRefresh?.();
        setPull(0);
      }}
    >
      <View style={hasFocus ? styles.button : styles.hidden}>
        <ZUIButton
          size="small"
          onFocus={() => setFocus(true)}
          onBlur={() => setFocus(false)}
          onPress={onRefresh}
        >
          {kit.refresh_cta}
        </ZUIButton>
      </View>
      {shown > 0 && (
        <View
          role={refreshing ? 'progressbar' : undefined}
          aria-label={refreshing ? splash_screen.loading_text : undefined}
          pointerEvents="none"
          style={[
            styles.spinner,
            {
              top: progressViewOffset + Math.min(shown, ENOUGH) - 40,
              opacity: shown / ENOUGH,
              backgroundColor: colors.materialSurfaceBright,
              boxShadow: shadows[2],
            },
          ]}
        >
          <Spinner size={20} color={colors.B07} />
        </View>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, flexShrink: 1 },
  button: { position: 'absolute', zIndex: 2, top: 8, alignSelf: 'center' },
  hidden: { position: 'absolute', opacity: 0, pointerEvents: 'none' },
  spinner: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: 8,
    borderRadius: 18,
  },
});
