import { CommonActions } from '@react-navigation/native';

import { useInlineLoader } from '@/app/init/useInlineLoader';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { useSubmit } from '@/app/product/useSubmit';
import { LOADER_TAG } from '@/constants/names';
import { ActRoutes, Routes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { logAnalytics } from '@/services/analytics/logEvent';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { DIY_BUNDLES_COMPOSITION_EVENTS } from '@/trade/baskets-stories/bundles/bundleEvents';
import { findBundleProblem, STOCK_COUNTS } from '@/trade/baskets-stories/bundles/bundleRules';
import { showBundleError } from '@/trade/baskets-stories/bundles/showBundleError';
import {
  getBundleName,
  getSecuritiesData,
  selectIsEditingExistingBundle,
} from '@/trade/baskets-stories/store/bundlesSelectors';
import { resetBundleCart } from '@/trade/baskets-stories/store/bundlesSlice';
import type { SavedBundle } from '@/trade/baskets-stories/store/bundlesThunks';
import { saveComposition } from '@/trade/baskets-stories/store/compositionThunks';
import { showToast } from '@/ui/feedback/showToast';

/** Checks the bundle, saves it, and leaves for its page. */
export function useBundleSave() {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations().bundle_composition_screen;
  const securities = useAppSelector(getSecuritiesData);
  const name = useAppSelector(getBundleName);
  const isEditing = useAppSelector(selectIsEditingExistingBundle);
  const { submit, isSubmitting } = useSubmit();
  useInlineLoader(LOADER_TAG.SAVE_BUNDLE, isSubmitting);

  const removeBundleSetupScreens = () => {
    const dropped: string[] = [ActRoutes.BUNDLE_STOCK_SEARCH, ActRoutes.BUNDLE_ASSET_ALLOCATION];
    if (isEditing) dropped.push(ActRoutes.SMART_BASKET_DETAILS);
    // First, or the screens would ask about unsaved changes.
    dispatch(resetBundleCart());
    const state = navigation.getState();
    const routes = state.routes.filter((route) => !dropped.includes(route.name));
    // A link may have opened the bundle with nothing behind it.
    const left =
      routes.length > 0
        ? { ...state, routes, index: routes.length - 1 }
        : { routes: [{ name: Routes.DASHBOARD }] };
    navigation.dispatch(CommonActions.reset(left));
  };

  const onBundleSave = () => {
    const percentages = Object.values(securities).map(({ percentage }) => percentage);
    logAnalytics(DIY_BUNDLES_COMPOSITION_EVENTS.saveClick(percentages.join(',')));
    const problem = findBundleProblem(percentages, name);
    if (problem) {
      const message = interpolate(texts[problem], STOCK_COUNTS);
      logAnalytics(DIY_BUNDLES_COMPOSITION_EVENTS.warningMessage(message));
      return showBundleError(message, 'composition');
    }
    submit<SavedBundle>((done, failed) => dispatch(saveComposition(done, failed)), {
      lookAt: 'bundles',
      staysBusy: true,
      onDone: ({ basketIdentifier }) => {
        showToast(texts.bundle_saved_text, { type: 'success', showInfoIcon: true });
        removeBundleSetupScreens();
        navigation.push(ActRoutes.SMART_BASKET_DETAILS, { basketIdentifier });
      },
      onRefused: (_, failure) =>
        showBundleError(
          failure?.response?.data?.message || texts.unknown_error_text,
          'composition',
        ),
    });
  };

  return { onBundleSave, isSaving: isSubmitting };
}
