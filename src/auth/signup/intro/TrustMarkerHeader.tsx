import { type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

interface TrustMarkerHeaderProps {
  text: string;
  style?: StyleProp<ViewStyle>;
}

/** Why the app can be trusted, in one line above a page. */
export function TrustMarkerHeader({ text, style }: TrustMarkerHeaderProps) {
  const { spacing } = useTheme();
  return (
    <View style={[{ gap: spacing.s3 }, style]}>
      <ZUITextView variant="Caption2-Reg" color="B03" style={{ textAlign: 'center' }}>
        {text}
      </ZUITextView>
      <ZUIDivider />
    </View>
  );
}
