import { useStoreLoad } from '@/app/request/useStoreLoad';
import { ProductEnum } from '@/constants/products';
import { getStockId } from '@/constants/security';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { AbandonGuard } from '@/trade/baskets-stories/bundles/AbandonGuard';
import {
  getBundleStocks,
  getSecuritiesData,
  selectIsEditingExistingBundle,
} from '@/trade/baskets-stories/store/bundlesSelectors';
import { discardComposition } from '@/trade/baskets-stories/store/bundlesSlice';
import { completeBundle } from '@/trade/baskets-stories/store/compositionThunks';
import { ActionBar } from '@/ui/bars/ActionBar';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZelButton } from '@/ui/press/ZelButton';
import { Screen } from '@/ui/wrappers/Screen';

import { CompositionForm } from './CompositionForm';
import { useBundleSave } from './useBundleSave';

export function CompositionContainer() {
  const dispatch = useAppDispatch();
  const texts = useActTranslations().bundle_composition_screen;
  const securities = useAppSelector(getSecuritiesData);
  const isEditing = useAppSelector(selectIsEditingExistingBundle);
  const joined = useAppSelector(getBundleStocks)
    .map((stock) => getStockId(stock))
    .filter((stockId) => !securities[stockId]);
  const isComplete = joined.length === 0;
  const { hasFailed, retry } = useStoreLoad(completeBundle(joined), {
    key: joined,
    isEnabled: !isComplete,
  });
  const { onBundleSave, isSaving } = useBundleSave();
  const waiting = hasFailed ? <LoadFailed onRetry={retry} /> : <Loader theme="at" />;
  return (
    <Screen product={ProductEnum.ACTIVE_TRADING} title={texts.title_text}>
      {isComplete ? (
        <>
          <CompositionForm />
          <ActionBar>
            <ZelButton
              type="primary"
              size="large"
              showLoader={isSaving}
              containerStyle={{ flex: 1 }}
              onPress={onBundleSave}
            >
              {texts.save_cta}
            </ZelButton>
          </ActionBar>
        </>
      ) : (
        waiting
      )}
      <AbandonGuard
        description={
          isEditing ? texts.abandon_modal.saved_bundle_text : texts.abandon_modal.new_bundle_text
        }
        isSaving={isSaving}
        onAbandon={() => dispatch(discardComposition())}
      />
    </Screen>
  );
}
