import { memo, useState } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { useActTranslations } from '@/localisation/context';
import type { Holding } from '@/store/trade-account/slice';
import { Announcement } from '@/trade/holdings-watch/holdings/Announcement';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';

import { useCardStyles } from './cardStyles';
import { NestedOptionCard } from './NestedOptionCard';
import { OptionsOnlyRow, SharesRow } from './PositionRows';
import { aggregatedHoldingsCardTestIds as ids } from './testIds';
import type { ChangeDisplay } from './useLivePosition';

interface AggregatedHoldingsCardProps extends ChangeDisplay {
  holding?: Holding;
  derivativeHoldings?: readonly Holding[];
}

/** What is held of one security, with the options on it folded away underneath. */
export const AggregatedHoldingsCard = memo(function AggregatedHoldingsCard({
  holding,
  derivativeHoldings: options = [],
  ...display
}: AggregatedHoldingsCardProps) {
  const styles = useCardStyles();
  const texts = useActTranslations().portfolio_screen.holding_card;
  const [isExpanded, setExpanded] = useState(false);
  const [firstOption] = options;
  return (
    <View style={styles.card}>
      {holding && <SharesRow holding={holding} {...display} />}
      {!holding && firstOption && <OptionsOnlyRow option={firstOption} {...display} />}
      {holding?.caAnnouncement && (
        <View style={styles.announcement}>
          <Announcement {...holding.caAnnouncement} />
        </View>
      )}
      {firstOption && (
        <AnimatedRipple
          role="button"
          aria-label={undefined}
          aria-expanded={isExpanded}
          throttleTime={0}
          scaleOnPress={false}
          testID={ids.EXPAND_CTA}
          style={styles.expand}
          onPress={() => setExpanded(!isExpanded)}
        >
          <View testID={isExpanded ? ids.ICON_COLLAPSE : ids.ICON_EXPAND} style={styles.expandBox}>
            <ZUIIcon source={isExpanded ? CaretUp : CaretDown} size={12} color="B07" />
          </View>
          <TextView variant="Caption1-Semi" color="B07">
            {isExpanded ? texts.hide_options_cta : `${texts.show_options_cta} (${options.length})`}
          </TextView>
        </AnimatedRipple>
      )}
      {firstOption && isExpanded && (
        <View testID={ids.NESTED_CARD} style={styles.options}>
          <View style={styles.rule} />
          <View style={styles.lines}>
            {options.map(
              (option) =>
                option.optionSecurityMeta && (
                  <NestedOptionCard
                    key={option.ticker}
                    option={option}
                    meta={option.optionSecurityMeta}
                    underlyingPrice={holding?.currentPrice}
                    {...display}
                  />
                ),
            )}
          </View>
        </View>
      )}
    </View>
  );
});
