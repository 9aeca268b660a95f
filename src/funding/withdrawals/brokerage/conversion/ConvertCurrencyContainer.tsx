import { View } from 'react-native';

import { useStoreLoad } from '@/app/request/useStoreLoad';
import type { ConvertCurrencyParams } from '@/funding/withdrawals/brokerage/params';
import { fetchWithdrawableBalance } from '@/store/trade-account/cashThunks';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';

import { ConversionForm } from './ConversionForm';
import { convertCurrencyContainerTestIDs as testIds } from './testIds';

/** Turns the account's cash of one currency into another. */
export function ConvertCurrencyContainer(params: ConvertCurrencyParams) {
  const { isLoading, hasFailed, retry } = useStoreLoad(fetchWithdrawableBalance(), {
    refreshOnFocus: true,
  });
  return (
    <View testID={testIds.CONTAINER} style={{ flexGrow: 1 }}>
      {isLoading ? (
        <Loader />
      ) : hasFailed ? (
        <LoadFailed onRetry={retry} />
      ) : (
        <ConversionForm {...params} />
      )}
    </View>
  );
}
