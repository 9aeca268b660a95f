import { View } from 'react-native';

import { useCountdown } from '@/ui/hooks/useCountdown';
import { addPackage } from '@/ui/testIds';
import { AppText } from '@/ui/text/AppText';
import { fonts } from '@/ui/theme/tokens';

export const testIds = addPackage({
  TIMER_CONTAINER: 'timer_container',
  TIMER_TEXT: 'timer_text',
});

interface OTPTimerProps {
  /** Seconds until a code may be sent again. */
  initialTimer: number;
  showTimer: boolean;
  /** Called a second after the end, and each second from then on until the timer is hidden. */
  onTimerFinish: () => void;
  color?: string;
}

export const OTPTimer = ({ showTimer, ...props }: OTPTimerProps) =>
  showTimer ? <Countdown {...props} /> : null;

function Countdown({
  initialTimer,
  onTimerFinish,
  color = 'F.4',
}: Omit<OTPTimerProps, 'showTimer'>) {
  const left = useCountdown(initialTimer, onTimerFinish);
  return (
    <View testID={testIds.TIMER_CONTAINER}>
      <AppText testID={testIds.TIMER_TEXT} variant="button1" color={color} style={fonts.figures}>
        {left}
      </AppText>
    </View>
  );
}
