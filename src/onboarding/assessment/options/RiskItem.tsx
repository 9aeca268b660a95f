import { View } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

export function RiskItem({ caption, body }: { caption: string; body: string }) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s1, marginBottom: spacing.s4 }}>
      <ZUITextView variant="Sub3-Semi" color="B01">
        {caption}
      </ZUITextView>
      <View style={{ flexDirection: 'row', gap: spacing.s2 }}>
        <ZUITextView aria-hidden variant="Body2-Reg" color="B03">
          •
        </ZUITextView>
        <ZUITextView variant="Body2-Reg" color="B03" style={{ flex: 1 }}>
          {body}
        </ZUITextView>
      </View>
    </View>
  );
}
