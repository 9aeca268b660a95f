import { useState } from 'react';
import { View } from 'react-native';

import { useInterval } from '@/ui/hooks/useInterval';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { type ColorName, fonts } from '@/ui/theme/tokens';

const testIds = addPackage({
  TIMER_CONTAINER: 'timer_container',
  TIMER_TEXT: 'timer_text',
});

/** "00:30", and "23:59:59" where somebody has to wait for a day. */
function clockOf(seconds: number): string {
  const hours = Math.floor(seconds / 3600);
  return [...(hours ? [hours] : []), Math.floor(seconds / 60) % 60, seconds % 60]
    .map((value) => String(value).padStart(2, '0'))
    .join(':');
}

interface OTPTimerProps {
  /** Seconds. The countdown begins anew whenever this, `round` or `showTimer` changes. */
  initialTimer: number;
  /** Tells a wait from the one before, which may have been as long. */
  round?: number;
  showTimer: boolean;
  /** Called at zero, each second until the timer is hidden. */
  onTimerFinish: () => void;
  color?: ColorName;
}

/** Counts down until another code may be asked for. */
export const OTPTimer = ({ showTimer, round, ...props }: OTPTimerProps) =>
  showTimer ? <Countdown key={`${props.initialTimer} ${round}`} {...props} /> : null;

function Countdown({
  initialTimer,
  onTimerFinish,
  color = 'G02',
}: Omit<OTPTimerProps, 'showTimer' | 'round'>) {
  const [left, setLeft] = useState(initialTimer);
  // A phone holds all timers while the customer looks for the code in another app.
  const [end] = useState(() => Date.now() + initialTimer * 1000);
  useInterval(() => {
    const seconds = Math.round((end - Date.now()) / 1000);
    if (seconds < 0) onTimerFinish();
    else setLeft(seconds);
  }, 1000);
  return (
    <View testID={testIds.TIMER_CONTAINER}>
      <ZUITextView
        testID={testIds.TIMER_TEXT}
        variant="Sub3-Semi"
        color={color}
        style={fonts.figures}
      >
        {clockOf(left)}
      </ZUITextView>
    </View>
  );
}
