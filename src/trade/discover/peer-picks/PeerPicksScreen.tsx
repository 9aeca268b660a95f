import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ProductContextWrapper } from '@/app/product/ProductContextWrapper';
import { ProductEnum } from '@/constants/products';
import { useActTranslations } from '@/localisation/context';
import { AnimatedAppBar } from '@/ui/bars/AnimatedAppBar';
import { RenderWithDelay } from '@/ui/feedback/RenderWithDelay';
import { useTheme } from '@/ui/theme/useTheme';

import { PeerPicksContainer } from './PeerPicksContainer';

/** What other customers hold, as a field of bubbles. */
export function PeerPicksScreen() {
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const { caption } = useActTranslations().peer_picks_screen;
  const offsetY = useSharedValue(0);
  return (
    <ProductContextWrapper product={ProductEnum.ACTIVE_TRADING}>
      <View style={{ flex: 1, backgroundColor: colors.G01 }}>
        <AnimatedAppBar
          offsetY={offsetY}
          title={caption}
          showBackButton
          onBackPress={() => navigation.goBack()}
        />
        <View style={{ flex: 1 }}>
          <RenderWithDelay>
            <PeerPicksContainer />
          </RenderWithDelay>
        </View>
      </View>
    </ProductContextWrapper>
  );
}
