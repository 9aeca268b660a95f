import { createContext, type ReactNode, type Ref, use } from 'react';
import type { ScrollView, StyleProp, ViewStyle } from 'react-native';

import { makeStyles } from '@/ui/theme/useTheme';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

interface StockFrame {
  /** Height of the bars that lie over a tab's upper end. */
  topInset: number;
  isRefreshing?: boolean;
  onRefresh?: () => void;
}

/** What a security's screen tells its tabs. */
export const StockFrameContext = createContext<StockFrame>({ topInset: 0 });

interface StockScreenWrapperProps {
  stockId: string;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ref?: Ref<ScrollView>;
  testID?: string;
  children: ReactNode;
}

/** The scrolling frame of a security's analysis and news. */
export function StockScreenWrapper({
  stockId,
  contentContainerStyle,
  ...list
}: StockScreenWrapperProps) {
  const styles = useStyles();
  const { topInset, isRefreshing = false, onRefresh } = use(StockFrameContext);
  return (
    <RefreshableList
      key={stockId}
      {...list}
      refreshing={isRefreshing}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.list}
      progressViewOffset={topInset}
      contentContainerStyle={[styles.content, contentContainerStyle, { paddingTop: topInset + 16 }]}
      onRefresh={onRefresh}
    />
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: spacing.s4 },
}));
