import { useState } from 'react';
import { View } from 'react-native';

import { MinusHeavy } from '@/forms-charts/icons/MinusHeavy';
import { PlusHeavy } from '@/forms-charts/icons/PlusHeavy';
import { useActTranslations } from '@/localisation/context';
import type { BasketConstituent } from '@/trade/orders/entry/routeParams';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { BasketCompositionList } from './BasketCompositionList';

const testIDs = addPackage({
  HEADER_TEXT: 'header_text',
  COMPOSITION_VIEW: 'composition_view',
});

interface BasketCompositionProps {
  composition?: readonly BasketConstituent[];
  testID?: string;
}

/** What a basket holds, folded away under the number of its assets. */
export function BasketComposition({ composition = [], testID }: BasketCompositionProps) {
  const styles = useStyles();
  const { asset_in_basket_text } = useActTranslations().trade_screen.order_confirm_modal;
  const [expanded, setExpanded] = useState(false);
  return (
    <View>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={expanded}
        throttleTime={0}
        scaleOnPress={false}
        testID={testID}
        style={styles.header}
        onPress={() => setExpanded(!expanded)}
      >
        <ZUITextView
          upperCase
          variant="Label2-Wide"
          testID={testIDs.HEADER_TEXT}
          style={styles.title}
        >
          {`${asset_in_basket_text} (${composition.length})`}
        </ZUITextView>
        <ZUIIcon source={expanded ? MinusHeavy : PlusHeavy} size={16} color="B07" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={expanded}>
        <BasketCompositionList composition={composition} testID={testIDs.COMPOSITION_VIEW} />
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2, minHeight: 44 },
  title: { flex: 1 },
}));
