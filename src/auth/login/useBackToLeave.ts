import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { BackHandler, Platform } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUIToast } from '@/ui/feedback/ZUIToast';

/**
 * The phone's back button on a screen that nothing lies behind: the second press leaves the app, unless the
 * customer did something in between, which the screen tells with the function that this answers.
 */
export function useBackToLeave({ isOff = false } = {}) {
  const navigation = useNavigation();
  const { back_handler_text: hint } = useTranslations().general;
  const presses = useRef(0);

  useFocusEffect(
    useCallback(() => {
      presses.current = 0;
      // A page can't close itself.
      if (Platform.OS === 'web') return;
      const handleBackButton = () => {
        if (isOff || navigation.canGoBack()) return false;
        if (presses.current === 1) {
          BackHandler.exitApp();
        } else {
          presses.current = 1;
          ZUIToast.show(hint);
        }
        return true;
      };
      const subscription = BackHandler.addEventListener('hardwareBackPress', handleBackButton);
      return () => subscription.remove();
    }, [isOff, navigation, hint]),
  );
  return () => {
    presses.current = 0;
  };
}
