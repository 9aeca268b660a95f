import { View } from 'react-native';

import { spacing } from '@/ui/theme/tokens';

import { RecText } from './RecText';

/** The title of a page or a sheet, with a sentence below it. */
export function Heading({ title, text }: { title: string; text?: string }) {
  return (
    <View style={{ gap: spacing.s2 }}>
      <RecText role="heading" variant="headline3">
        {title}
      </RecText>
      <RecText variant="body2" tone="B03">
        {text}
      </RecText>
    </View>
  );
}
