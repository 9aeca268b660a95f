/*
 * Lists the securities the customer searched for before, with dividers between them, and renders
 * nothing when none remain. The list comes from the store, while the purpose of the search is
 * passed through to the cards.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { getStockId } from '@/constants/security';
import { DERIVATIVE } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { useAppSelector } from '@/store/hooks';
import { recentSearchedStocks } from '@/store/trade-user/selectors';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';

import { SearchCard, type SearchPurpose } from './SearchCard';
import { SearchHeading } from './SearchHeading';

interface RecentSearchesProps extends SearchPurpose {
  showDerivativeResults?: boolean;
}

export function RecentSearchesContainer({
  showDerivativeResults = false,
  ...purpose
}: RecentSearchesProps) {
  const texts = useActTranslations().search_screen;
  // Filtered outside the selector, since a selector that builds a new array at each run would
  // cause needless renders. With a share and an option remembered, a search without options shows
  // just the share; the option stays in the store.
  const stocks = useAppSelector(recentSearchedStocks).filter(
    ({ assetClass }) => showDerivativeResults || assetClass !== DERIVATIVE,
  );
  // Checked after filtering, so that a history of options alone doesn't leave a heading over
  // nothing.
  if (stocks.length === 0) return null;
  return (
    <View>
      <SearchHeading>{texts.recent_searches_caption}</SearchHeading>
      {stocks.map((stock, index) => (
        <Fragment key={getStockId(stock) + stock.assetClass}>
          {index > 0 && <ZUIDivider />}
          <SearchCard
            {...stock}
            {...purpose}
            showIconButton
            showAssetClass={showDerivativeResults}
          />
        </Fragment>
      ))}
    </View>
  );
}
