// Phones deliver gestures only below this view.
export { GestureHandlerRootView as GestureRoot } from 'react-native-gesture-handler';
