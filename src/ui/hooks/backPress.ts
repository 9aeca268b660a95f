import { BackHandler } from 'react-native';

import { noteAct } from '@/app/navigation/customerStep';

/** Asks the handler when the phone's back button is pressed, the newest one first. True ends the asking. */
export function onBackPress(handler: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
    noteAct();
    return handler();
  });
  return () => subscription.remove();
}
