import { reloadAsync } from 'expo-updates';
import { DevSettings } from 'react-native';

/** Starts the app's code afresh. While it comes from the developer's computer, only that can bring it again. */
export const restartApp = async () => {
  if (__DEV__) DevSettings.reload();
  else await reloadAsync();
};
