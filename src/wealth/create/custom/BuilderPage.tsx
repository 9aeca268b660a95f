import { useIsFocused } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StatusBar, View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useBackHandler } from '@/ui/hooks/useBackHandler';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

interface BuilderPageProps {
  title: string;
  /** For the bar's back button and the phone's. */
  onBack: () => void;
  /** Stays at the bottom while the page scrolls. */
  footer?: ReactNode;
  children: ReactNode;
}

/** The frame of the pages on which a portfolio of one's own is built. */
export function BuilderPage({ title, onBack, footer, children }: BuilderPageProps) {
  const styles = useStyles();
  const { isDark } = useTheme();
  const isFocused = useIsFocused();
  useBackHandler(() => {
    onBack();
    return true;
  });
  return (
    <View style={styles.page}>
      {isFocused && <StatusBar translucent barStyle={isDark ? 'light-content' : 'dark-content'} />}
      <AnimatedBarWrapper
        product={ProductEnum.WEALTH}
        title={title}
        showBackButton
        onBackPress={() => onBack()}
      >
        <View style={styles.content}>{children}</View>
      </AnimatedBarWrapper>
      {footer}
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  content: { flexGrow: 1, gap: spacing.s4, padding: spacing.s4, paddingBottom: spacing.s8 },
}));
