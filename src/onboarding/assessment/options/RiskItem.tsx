/*
 * Shows a risk as a caption with its text below.
 */
import { View } from 'react-native';

import { BulletList } from '@/ui/text/BulletList';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { useTheme } from '@/ui/theme/useTheme';

/**
 * The body becomes a list of one line, so a long text stays a single bullet under its caption.
 */
export function RiskItem({ caption, body }: { caption: string; body: string }) {
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.s1, marginBottom: spacing.s4 }}>
      <ZUITextView variant="Sub3-Semi" color="B01">
        {caption}
      </ZUITextView>
      <BulletList variant="Body2-Reg" lines={[body]} />
    </View>
  );
}
