/*
 * Offers two icon buttons, one to edit a bundle and one to delete it. Editing loads the bundle
 * into the store and then opens the asset allocation screen. Deleting is only reported to the
 * caller, which has to do the rest.
 */
import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { ActRoutes } from '@/constants/routes';
import { EditFilled } from '@/forms-charts/icons/EditFilled';
import { TrashFilled } from '@/forms-charts/icons/TrashFilled';
import { useActTranslations } from '@/localisation/context';
import { useAppDispatch } from '@/store/hooks';
import { editBundle } from '@/trade/baskets-stories/store/bundlesSlice';
import { combineBasketAssetsData } from '@/trade/baskets-stories/store/combineBasketAssetsData';
import type { SmartBasketDetails } from '@/trade/discover/store/discoverThunks';
import { ZelIconButton } from '@/ui/press/ZelIconButton';
import { useTheme } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/**
 * as const keeps the literal types, without which the spread values would widen to string and no
 * longer fit props that accept fixed words.
 */
const LOOK = { size: 'large', type: 'material', variant: 'tertiary', width: 20 } as const;

interface BundleActionsProps {
  details: SmartBasketDetails;
  onDeletePress: () => void;
}

/** Edit and delete, for a bundle of the customer's own. */
export function BundleActions({
  details: { basketDto, securitiesInfo },
  onDeletePress,
}: BundleActionsProps) {
  const { spacing } = useTheme();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const texts = useActTranslations().smart_basket_details_screen;

  // The navigation carries no parameters, so the bundle reaches the next screen through the store.
  // That is why the dispatch comes first: the other way round, the screen could open on whatever
  // was there before.
  const edit = () => {
    dispatch(
      editBundle({
        bundleIdentifier: basketDto.basketIdentifier,
        bundleName: basketDto.basketDisplayString,
        bundleStocks: securitiesInfo,
        securitiesData: combineBasketAssetsData(basketDto),
      }),
    );
    navigation.navigate(ActRoutes.BUNDLE_ASSET_ALLOCATION);
  };

  // The negative right margin lets the last button reach spacing.s2 further out than its container
  // would allow.
  return (
    <View style={{ flexDirection: 'row', gap: spacing.s1, marginRight: -spacing.s2 }}>
      <ZelIconButton
        {...LOOK}
        icon={EditFilled}
        aria-label={texts.edit_cta}
        testID={testIds.EDIT_BUTTON}
        onPress={edit}
      />
      <ZelIconButton
        {...LOOK}
        icon={TrashFilled}
        aria-label={texts.delete_cta}
        testID={testIds.DELETE_BUTTON}
        onPress={onDeletePress}
      />
    </View>
  );
}
