import { ScrollView, type ScrollViewProps } from 'react-native';

/** Buttons and fields inside take their taps while the keyboard is open. */
export const KeyboardHandledScrollView = (props: ScrollViewProps) => (
  <ScrollView keyboardShouldPersistTaps="handled" {...props} />
);
