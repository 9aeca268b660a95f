import { CustomContentLoader } from './CustomContentLoader';
import { TEXTBOX_HEIGHT, TextBox } from './TextSkeleton';

const TRADE_ORDER_CARD_HEIGHT = 100;
const GAP = 32;

/** A caption over three cards. Needs a parent with a height. */
export const ContentSkeleton = () => (
  <CustomContentLoader variant="grey">
    <TextBox x={4} width="40%" />
    {[0, 1, 2].map((index) => (
      <TextBox
        key={index}
        y={TEXTBOX_HEIGHT + GAP + (TRADE_ORDER_CARD_HEIGHT + GAP) * index}
        width="100%"
        height={TRADE_ORDER_CARD_HEIGHT}
      />
    ))}
  </CustomContentLoader>
);
