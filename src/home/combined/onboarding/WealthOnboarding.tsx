import { View } from 'react-native';

import { ProductEnum } from '@/constants/products';
import { useUnifiedOnboarding } from '@/shared/onboarding/useUnifiedOnboarding';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { switchToWealthFromDashboard } from '@/store/trade-account/switchThunks';
import { createWealthUser } from '@/store/user/accountThunks';
import { resumeOnboarding } from '@/store/user/kycThunks';
import { selectIsWeathOnboardingStarted } from '@/store/user/onboardingSelectors';
import { selectIsAtOnboardingStarted } from '@/store/user/selectors';
import { makeStyles } from '@/ui/theme/useTheme';

import { WealthKycIncomplete } from './WealthKycIncomplete';

/** Stands in a product line's tab until the customer has opened that line. */
export function WealthOnboarding({ productType }: { productType: ProductEnum }) {
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const [isUnified] = useUnifiedOnboarding();
  const hasStartedTrade = useAppSelector(selectIsAtOnboardingStarted);
  const hasStartedWealth = useAppSelector(selectIsWeathOnboardingStarted);
  const openWealth = () => {
    if (isUnified) return;
    if (hasStartedTrade && !hasStartedWealth) dispatch(createWealthUser(null));
    dispatch(switchToWealthFromDashboard(() => dispatch(resumeOnboarding(ProductEnum.WEALTH))));
  };
  return (
    <View style={styles.page}>
      <WealthKycIncomplete productType={productType} onPress={openWealth} />
    </View>
  );
}

const useStyles = makeStyles(({ colors }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.G01,
  },
}));
