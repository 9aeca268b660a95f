import { KeyboardAvoidingView, type ViewProps } from 'react-native';

interface KeyboardSpaceProps extends ViewProps {
  enabled?: boolean;
}

/** Keeps its content above the on-screen keyboard. */
export function KeyboardSpace(props: KeyboardSpaceProps) {
  return <KeyboardAvoidingView behavior="padding" {...props} />;
}
