import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface StripProps {
  title: string;
  testIDs?: Partial<Record<'CONTAINER' | 'LABEL' | 'SCROLL_VIEW', string>>;
  onScroll?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Cards under a title, which scroll sideways from one edge of the screen to the other. */
export function Strip({ title, testIDs, onScroll, style, children }: StripProps) {
  const styles = useStyles();
  return (
    <View testID={testIDs?.CONTAINER} style={[styles.section, style]}>
      <ZUITextView
        role="heading"
        variant="Label2-Wide"
        upperCase
        testID={testIDs?.LABEL}
        style={styles.title}
      >
        {title}
      </ZUITextView>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        overScrollMode="never"
        bounces={false}
        scrollEventThrottle={100}
        onScroll={onScroll}
        testID={testIDs?.SCROLL_VIEW}
        contentContainerStyle={styles.cards}
      >
        {children}
      </ScrollView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  section: { gap: spacing.s3, marginTop: spacing.s2 },
  title: { paddingHorizontal: spacing.s4 },
  cards: { gap: spacing.s2, paddingHorizontal: spacing.s4 },
}));
