/*
 * Names the figures of a holdings card side by side with it: asset, price and day change on the
 * left, value, unrealised result and quantity on the right, in the order the card draws them.
 */
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';

import { joinLabels, ListHeading } from './ListHeading';

/** The titles of the columns of holdings cards. */
export function HoldingsHeading({ testID }: { testID?: string }) {
  const texts = useActTranslations().holdings_screen;
  return (
    <View testID={testID}>
      <ListHeading
        left={joinLabels(texts.asset_text, texts.price_text, texts.day_change_text)}
        right={joinLabels(texts.value_text, texts.unrealised_pnl_text, texts.qty_text)}
      />
    </View>
  );
}
