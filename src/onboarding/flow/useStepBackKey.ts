import { useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { showToast } from '@/ui/feedback/showToast';
import { useBackHandler } from '@/ui/hooks/useBackHandler';

/** The phone's back key goes back where a step has a way back; else its second press closes the app. */
export function useStepBackKey(backPress: (() => void) | undefined) {
  const { leave_text } = useTranslations().drawer_and_flow_screen;
  const wasPressed = useRef(false);
  const onPress = () => {
    if (backPress) backPress();
    else if (wasPressed.current) BackHandler.exitApp();
    else {
      showToast(leave_text);
      wasPressed.current = true;
    }
    return true;
  };
  // A page can't close itself.
  useBackHandler(onPress, Boolean(backPress) || Platform.OS !== 'web');
}
