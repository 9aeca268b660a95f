import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

import { useThrottleFunction } from '@/ui/hooks/useThrottleFunction';

interface ThrottleButtonProps extends TouchableOpacityProps {
  /** Milliseconds in which a second press is swallowed. */
  throttleTime?: number;
}

/** Fades while it is pressed, and has no look of its own. */
export function ThrottleButton({ onPress, throttleTime, ...rest }: ThrottleButtonProps) {
  const press = useThrottleFunction(onPress, throttleTime);
  return <TouchableOpacity role="button" {...rest} onPress={press} />;
}
