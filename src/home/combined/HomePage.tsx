import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { HomeBar } from '@/shared/bars/HomeBar';
import { useAppSelector } from '@/store/hooks';
import { getDisplayFirstName } from '@/store/user/selectors';
import { useSafeAreaTopInset } from '@/ui/bars/useTopInset';
import { TopBarTestIds } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { RefreshableList } from '@/ui/wrappers/RefreshableList';

import { MaskedContextProvider } from './masking/MaskedContext';

interface HomePageProps {
  onRefresh: () => void;
  /** One of these changes when the refresh has come to its end. */
  refreshed: readonly unknown[];
  children: ReactNode;
}

/** The page after the login: it greets the customer, can be pulled down, and hides all its amounts together. */
export function HomePage({ onRefresh, refreshed, children }: HomePageProps) {
  const styles = useStyles();
  const { greeting_text } = useTranslations().brand_refresh.homepage_screen;
  const name = useAppSelector(getDisplayFirstName);
  const statusBarHeight = useSafeAreaTopInset();
  const offsetY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offsetY.set(contentOffset.y));
  return (
    <View style={styles.page}>
      <HomeBar
        offsetY={offsetY}
        showNotificationButton
        statusBarHeight={statusBarHeight}
        titleComponent={
          <ZUITextView
            role="heading"
            variant="Headline-Regular-Md"
            numberOfLines={1}
            testID={TopBarTestIds.HELLO_NAME}
            style={styles.greeting}
          >
            {/* A newcomer may not have told the name yet. */}
            {interpolate(greeting_text, { name }).replace(/[,，]\s*$/, '')}
          </ZUITextView>
        }
      />
      <MaskedContextProvider>
        <RefreshableList
          animated
          onScroll={onScroll}
          scrollEventThrottle={16}
          onRefresh={onRefresh}
          deps={refreshed}
          contentContainerStyle={styles.content}
        >
          {children}
        </RefreshableList>
      </MaskedContextProvider>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.G01 },
  greeting: { flexShrink: 1 },
  content: { flexGrow: 1, paddingBottom: spacing.s6 },
}));
