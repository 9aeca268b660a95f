import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ActRoutes } from '@/constants/routes';
import { STORAGE_KEYS } from '@/constants/storageKeys';
import { ExchangeEnum } from '@/constants/trade';
import { keyValueStorage } from '@/services/storage/keyValueStorage';
import { useUcitsEnabled } from '@/shared/account/featureGates';
import { fetchUcitsListData } from '@/store/trade-account/accountDataThunks';
import { useTheme } from '@/ui/theme/useTheme';

import { calculatorHandlers } from './calculatorHandlers';
import { UcitsCalculator } from './UcitsCalculator';
import { UCITS_CALCULATOR_EVENTS } from './ucitsEvents';

/** The calculator on the brokerage's home, once the funds are there. */
export function UcitsHomeSection() {
  const { spacing } = useTheme();
  const navigation = useAppNavigation();
  const isEnabled = useUcitsEnabled();
  useStoreLoad(fetchUcitsListData(), { isEnabled });
  if (!isEnabled) return null;

  const viewAll = () => {
    if (keyValueStorage.getBoolean(STORAGE_KEYS.UCITS_INTRO_VISITED))
      navigation.navigate(ActRoutes.DISCOVER, { exchange: ExchangeEnum.UCITS });
    else navigation.navigate(ActRoutes.UCITS_WALKTHROUGH);
  };
  return (
    <UcitsCalculator
      {...calculatorHandlers(UCITS_CALCULATOR_EVENTS)}
      style={{ marginHorizontal: spacing.s4, marginBottom: spacing.s6 }}
      onViewAllClick={viewAll}
    />
  );
}
