/*
 * Lists the rebalances that came with the route, a row for each, and fetches nothing itself. The
 * portfolio id is handed to the rows, which load compositions when they are opened. The dark scope
 * covers everything inside it, while this component's own colours are read from the dark theme
 * directly.
 */
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useParams } from '@/app/navigation/useParams';
import { Routes } from '@/constants/routes';
import { useTranslations } from '@/localisation/context';
import { Header } from '@/ui/bars/Header';
import { Divider } from '@/ui/surfaces/Divider';
import { ThemeScope } from '@/ui/theme/ThemeScope';
import { darkTheme } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

import { RebalancingRow } from './RebalancingRow';

/**
 * Not taken from the theme hook, because this component stands outside the scope that it opens and
 * would get the app's current theme.
 */
const { colors, spacing } = darkTheme;

/** Every rebalance of a portfolio, on a page that is dark in both themes. */
export function RebalancingHistory() {
  const { portfolioId, rebalancingHistory } = useParams(Routes.REBALANCING_HISTORY);
  const texts = useTranslations().rebalancingHistory;
  // A screen can stay mounted beneath the next one, so the light status bar is tied to focus and
  // goes when the screen is covered.
  const isFocused = useIsFocused();
  return (
    <ThemeScope isDark>
      {isFocused && <StatusBar barStyle="light-content" />}
      <SafeAreaView edges={['left', 'right']} style={{ flex: 1, backgroundColor: colors.header }}>
        <Header theme="dark" title={texts.title} />
        <LongList
          data={rebalancingHistory}
          renderItem={({ item }) => (
            <RebalancingRow portfolioId={portfolioId} rebalancingHistoryData={item} />
          )}
          ItemSeparatorComponent={SeparatorLine}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: 2 * spacing.s10 }}
        />
      </SafeAreaView>
    </ThemeScope>
  );
}

/**
 * Kept outside the component so that its identity stays the same. Made anew on each render, the
 * separators would be remounted each time.
 */
const SeparatorLine = () => (
  <Divider color={colors.B05} style={{ width: '90%', alignSelf: 'center' }} />
);
