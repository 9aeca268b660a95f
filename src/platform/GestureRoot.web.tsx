// A browser needs no root for gestures, and the start does without their library.
export { View as GestureRoot } from 'react-native';
