/*
 * Uses its text as the accessible name too, which is why children must be a plain string.
 */
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';

import { SummaryText } from './SummaryText';

/** An underlined line that can be pressed. */
export function SummaryLink({ onPress, children }: { onPress: () => void; children: string }) {
  // The arrow function keeps the press event from reaching onPress.
  return (
    <AnimatedRipple
      role="button"
      aria-label={children}
      onPress={() => onPress()}
      style={{ alignSelf: 'flex-start' }}
    >
      <SummaryText color="B07" underlined>
        {children}
      </SummaryText>
    </AnimatedRipple>
  );
}
