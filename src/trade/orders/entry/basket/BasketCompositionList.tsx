import { Fragment } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { getStockId } from '@/constants/security';
import type { ExchangeEnum } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import type { BasketConstituent } from '@/trade/orders/entry/routeParams';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BasketDetailsStockCard } from './BasketDetailsStockCard';
import { BasketCompositionListTestIds as testIds } from './testIds';

/** The order screens are of the kit's first generation, a basket's own page of the second. */
const looks = {
  order: { color: 'B03', full: 'Caption1-Reg', short: 'Caption2-Reg', divider: 'B06' },
  details: {
    color: 'materialOutline',
    full: 'Label-Regular-Md',
    short: 'Label-Regular-Sm',
    divider: 'materialOutlineVariant',
  },
} as const;

interface BasketCompositionListProps {
  composition: readonly BasketConstituent[];
  look?: keyof typeof looks;
  minified?: boolean;
  onPress?: (security: { ticker: string; country: ExchangeEnum }) => void;
  containerStyles?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The securities of a basket with their target weights. */
export function BasketCompositionList({
  composition,
  look = 'order',
  minified = false,
  onPress,
  containerStyles,
  testID = testIds.CONTAINER,
}: BasketCompositionListProps) {
  const styles = useStyles();
  const texts = useActTranslations().smart_basket_details_screen.list_header;
  const { color, full, short, divider } = looks[look];
  const heading = { color, variant: minified ? short : full };
  return (
    <View testID={testID} style={containerStyles}>
      <View style={styles.header}>
        <ZUITextView {...heading} testID={testIds.HEADER_ASSETS}>
          {texts.included_assets}
        </ZUITextView>
        <ZUITextView {...heading} testID={testIds.HEADER_PRICE}>
          {minified ? texts.target_allocation : texts.price_target_allocation}
        </ZUITextView>
      </View>
      <View style={minified && styles.shortRows}>
        {composition.map((item, index) => (
          <Fragment key={getStockId(item.ticker, item.exchange)}>
            {index > 0 && !minified && <ZUIDivider color={divider} />}
            <BasketDetailsStockCard
              {...item}
              minified={minified}
              testID={testIds.STOCK_CARD}
              onPress={onPress && (() => onPress({ ticker: item.ticker, country: item.exchange }))}
            />
          </Fragment>
        ))}
      </View>
    </View>
  );
}

// The first card's own padding makes up the rest of the gap under the header.
const useStyles = makeStyles(({ spacing }) => ({
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: spacing.s1 },
  shortRows: { marginTop: spacing.s1 },
}));
