import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { BackHandler, Platform } from 'react-native';

import { EXIT_HANDLER_TIMEOUT } from '@/constants/limits';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

/** The back button leaves the app, but only when it is pressed twice. */
export function ExitHandler() {
  const isFocused = useIsFocused();
  useEffect(() => {
    // A page can't close itself.
    if (!isFocused || Platform.OS === 'web') return;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
      if (timer) {
        BackHandler.exitApp();
        return true;
      }
      ZUIToast.show('Press back again to leave');
      timer = setTimeout(() => (timer = undefined), EXIT_HANDLER_TIMEOUT);
      return true;
    });
    return () => {
      clearTimeout(timer);
      subscription.remove();
    };
  }, [isFocused]);
  return null;
}
