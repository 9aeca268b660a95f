import {
  type NavigationAction,
  StackActions,
  useNavigation,
  usePreventRemove,
  useRoute,
} from '@react-navigation/native';
import { useState } from 'react';

import { ActRoutes } from '@/constants/routes';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectHasUnsavedChanges } from '@/trade/baskets-stories/store/bundlesSelectors';
import { resetBundleCart } from '@/trade/baskets-stories/store/bundlesSlice';
import { ChoiceSheet } from '@/ui/sheets/ChoiceSheet';

import { SheetMessage } from './SheetMessage';

interface AbandonGuardProps {
  /** What would be lost */
  description: string;
  /** It can't be called off, so nobody leaves as if nothing had changed. */
  isSaving?: boolean;
  onAbandon: () => void;
}

/** Asks before its screen is left with unsaved changes, whichever way that is tried. */
export function AbandonGuard({ description, isSaving = false, onAbandon }: AbandonGuardProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { key } = useRoute();
  const texts = useActTranslations().bundle_composition_screen.abandon_modal;
  const [heldBack, setHeldBack] = useState<NavigationAction>();
  usePreventRemove(useAppSelector(selectHasUnsavedChanges), ({ data: { action } }) => {
    // A save empties the store and leaves before anything is drawn again.
    if (!dispatch((_, getState) => selectHasUnsavedChanges(getState())))
      return navigation.dispatch(action);
    if (!isSaving) setHeldBack(action);
    const { routes = [] } = navigation.getState() ?? {};
    const above = routes.slice(routes.findIndex((route) => route.key === key) + 1);
    // Under another screen nobody would see the question. The next step has asked it already.
    if (above.length > 0 && above.at(-1)?.name !== ActRoutes.BUNDLE_ASSET_ALLOCATION)
      navigation.dispatch(StackActions.pop(above.length));
  });
  const stay = () => setHeldBack(undefined);
  const leave = () => {
    stay();
    if (heldBack) navigation.dispatch(heldBack);
    if (heldBack && navigation.getState()?.routes.some((route) => route.key === key)) {
      // It leads past the step beneath as well, which has held it back again.
      dispatch(resetBundleCart());
      navigation.dispatch(heldBack);
    }
    onAbandon();
  };
  return (
    <ChoiceSheet
      isVisible={heldBack !== undefined}
      label={texts.title_text}
      primaryText={texts.stay_cta}
      secondaryText={texts.leave_cta}
      onPrimaryPress={stay}
      onSecondaryPress={leave}
      onDismiss={stay}
    >
      <SheetMessage title={texts.title_text} description={description} />
    </ChoiceSheet>
  );
}
