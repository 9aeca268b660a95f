/*
 * Shows titles with their descriptions in a bottom sheet, in a list that scrolls within it. The
 * props other than `list` go on to the sheet, so the parent decides when it is open and has to
 * close it in `onDismiss`.
 */
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { infoListModalTestIds } from '@/trade/security/testIds';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface InfoListModalProps {
  isVisible: boolean;
  onDismiss: () => void;
  title: string;
  /**
   * Titles serve as React keys, so they must differ within a list.
   */
  list: readonly { title: string; description: string }[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Explains several terms, one below the other. */
export function InfoListModal({ list, ...sheet }: InfoListModalProps) {
  const styles = useStyles();
  // Vertical drags have to scroll the list, so the sheet is given no direction to swipe in.
  return (
    <ZUIBottomSheet {...sheet} scrollOffset={1} swipeDirection={null}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        testID={infoListModalTestIds.LIST}
        contentContainerStyle={styles.list}
      >
        {list.map(({ title, description }) => (
          <View key={title} style={styles.entry}>
            <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
            <ZUITextView color="B03">{description}</ZUITextView>
          </View>
        ))}
      </ScrollView>
    </ZUIBottomSheet>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { gap: spacing.s4 },
  entry: { gap: spacing.s1 },
}));
