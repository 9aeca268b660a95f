import { View } from 'react-native';

import { useTheme } from '@/ui/theme/useTheme';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

import { DiscoverTabContainer } from './DiscoverTabContainer';
import { testIDs } from './testIDs';

/** The brokerage's second tab: what there is to buy. Its bar sets the status bar. */
export const DiscoverScreen = () => (
  <ScreenWrapper showStatusBar={false}>
    <DiscoverContainer />
  </ScreenWrapper>
);

function DiscoverContainer() {
  const { colors } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: colors.G01 }}>
      <DiscoverTabContainer testID={testIDs.DISCOVER_CONTENT} />
    </View>
  );
}
