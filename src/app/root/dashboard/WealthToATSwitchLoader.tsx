import { lazy, Suspense, useEffect, useState } from 'react';
import { View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { getIsAtOnboardingCompleted, getIsTradeInitialised } from '@/store/user/selectors';
import { FullScreenModal } from '@/ui/modals/FullScreenModal';
import { Spinner } from '@/ui/surfaces/Spinner';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

const BrandAnimation = lazy(() => import('@/app/root/overlays/BrandAnimation'));

/** Covers the screen while the app changes from the managed portfolios to the brokerage. */
function WealthToATSwitchLoader({ isVisible }: { isVisible: boolean }) {
  const { colors } = useTheme();
  const styles = useStyles();
  return (
    <FullScreenModal isVisible={isVisible} statusBarColor={colors.W02}>
      <View role="progressbar" style={styles.page}>
        <Suspense fallback={<Spinner color={colors.B07} size={40} />}>
          <BrandAnimation />
        </Suspense>
      </View>
    </FullScreenModal>
  );
}

/** The brokerage shows itself after this time, whatever is still missing. */
const MAX_TIME = 3000;

/** Only Singapore's customers have both sides. */
export function ProductSwitch() {
  const { isSG } = useProductAndCountry();
  const hasBrokerage = useAppSelector(getIsAtOnboardingCompleted);
  const isReady = useAppSelector(getIsTradeInitialised);
  const [isOver, setOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setOver(true), MAX_TIME);
    return () => clearTimeout(timer);
  }, []);
  return <WealthToATSwitchLoader isVisible={isSG && hasBrokerage && !isReady && !isOver} />;
}

const useStyles = makeStyles(({ colors }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.W02,
  },
}));
