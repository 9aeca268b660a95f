/*
 * Stacks an optional title and description in a column that grows, followed by whatever element
 * the caller hands over. Both texts carry fixed test ids, so several headers on one screen share
 * them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { TypescaleKey } from '@/ui/theme/tokens';

const cardHeaderTestIds = addPackage({
  TITLE: 'card_header_title',
  DESCRIPTION: 'card_header_description',
});

interface ZelCardHeaderProps {
  /**
   * Missing or empty, it leaves no text element behind. `Boolean` keeps an empty string itself
   * from landing in the View as a bare child.
   */
  title?: string;
  titleVariant?: TypescaleKey;
  description?: string;
  /** Under the texts, or beside them where `style` makes a row. */
  RightComponent?: ReactNode;
  /**
   * Applied after `flex: 1` on the outer View, so it can also stop the header from growing.
   */
  style?: StyleProp<ViewStyle>;
}

/** The first lines of a card. */
export function ZelCardHeader({
  title,
  titleVariant,
  description,
  RightComponent,
  style,
}: ZelCardHeaderProps) {
  return (
    <View style={[{ flex: 1 }, style]}>
      <View style={{ flex: 1 }}>
        {Boolean(title) && (
          <ZUITextView
            variant={titleVariant}
            color="materialOnSurface"
            testID={cardHeaderTestIds.TITLE}
          >
            {title}
          </ZUITextView>
        )}
        {Boolean(description) && (
          <ZUITextView variant="Body-Regular-Sm" testID={cardHeaderTestIds.DESCRIPTION}>
            {description}
          </ZUITextView>
        )}
      </View>
      {RightComponent}
    </View>
  );
}
