/*
 * Shows a fixed search text followed by a word that changes every three seconds. Ticks raise a
 * counter whose remainder picks the word. The word is also the React key, so a change unmounts the
 * old view, which fades out, and mounts a new one, which fades in. Large text hides the changing
 * word.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Animated, { FadeInDown, FadeOutUp, useReducedMotion } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { useInterval } from '@/ui/hooks/useInterval';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';

const CHANGE = 3000;

/** "Search stocks", "Search ETFs" … lies over an empty search field. */
export function AnimatedPlaceholder() {
  const { kit, at } = useTranslations();
  const words = at.search_screen.placeholder_list;
  const isReduced = useReducedMotion();
  const isTextLarge = useLargeText();
  const [turn, setTurn] = useState(0);
  // Reduced motion passes `null` in place of a period, which leaves the first word standing.
  useInterval(() => setTurn((last) => last + 1), isReduced ? null : CHANGE);
  // Wraps around at the end: with four words, turn 5 shows the one at index 1.
  const word = words[turn % words.length];
  const text = { variant: 'Caption1-Reg', color: 'B04', numberOfLines: 1 } as const;
  return (
    <View
      pointerEvents="none"
      style={{ flexShrink: 1, flexDirection: 'row', gap: 4, overflow: 'hidden' }}
    >
      <ZUITextView {...text} adjustsFontSizeToFit maxFontSizeMultiplier={textScaling.controlLabel}>
        {kit.search_text}
      </ZUITextView>
      {!isTextLarge && (
        <Animated.View
          key={word}
          entering={turn > 0 ? FadeInDown : undefined}
          exiting={FadeOutUp.duration(100)}
        >
          <ZUITextView {...text} maxFontSizeMultiplier={textScaling.controlLabel}>
            {word}
          </ZUITextView>
        </Animated.View>
      )}
    </View>
  );
}
