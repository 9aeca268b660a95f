import { View, type ViewProps } from 'react-native';

import { useAndroidKeyboard } from './useAndroidKeyboard.web';

interface KeyboardSpaceProps extends ViewProps {
  enabled?: boolean;
}

/** Most browsers lay the on-screen keyboard over the page without making it smaller. */
export function KeyboardSpace({ enabled = true, style, ...rest }: KeyboardSpaceProps) {
  const { height } = useAndroidKeyboard();
  return <View {...rest} style={[style, enabled && height > 0 && { paddingBottom: height }]} />;
}
