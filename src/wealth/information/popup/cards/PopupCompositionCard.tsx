/*
 * Draws the asset classes from `useAssetClasses` as a ring with labels, or nothing if there are
 * none. The number goes to the ring as it is and to the label with a percent sign.
 */
import { useTheme } from '@/ui/theme/useTheme';
import type { PopupCardProps } from '@/wealth/information/popup/shared/PopupCardProps';
import { PopupDataContainer } from '@/wealth/information/popup/shared/PopupDataContainer';

import { expandComposition } from './shared/cardEvents';
import { useAssetClasses } from './shared/compositionRows';
import { withPercent } from './shared/ShownRow';
import { ShareRing } from './ShareRing';

/** How the portfolio is split between asset classes. */
export function PopupCompositionCard(card: PopupCardProps) {
  // B04 stands in for a class without a colour of its own, and the class's key for a missing
  // display text.
  const { colors } = useTheme();
  const classes = useAssetClasses(card.portfolioType, card.placeHolderRisk);
  if (classes.length === 0) return null;
  // The container gets a handler only if the card has an `onPress`. The press then goes through
  // `expandComposition`, which receives the whole card.
  return (
    <PopupDataContainer onPress={card.onPress && (() => expandComposition(card))}>
      <ShareRing
        shares={classes.map((one) => ({
          label: one.displayText ?? one.class,
          value: withPercent(one.allocation),
          percent: one.allocation,
          color: one.color ?? colors.B04,
        }))}
      />
    </PopupDataContainer>
  );
}
