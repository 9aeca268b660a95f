import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as repeat } from '@/forms-charts/icons/phosphor/repeat';
import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import type { PressHandler } from '@/ui/press/AnimatedRipple';

import { LinkCard } from './LinkCard';
import { ZelBadge } from './ZelBadge';
import { ZUIIcon } from './ZUIIcon';

const Repeat = createIcon(repeat, phosphor);

interface AutoInvestCardProps {
  auto_invest_for_success_text: string;
  auto_invest_description_text: string;
  /** Recurring orders or transfers to come. */
  upcomingOrderCount: number;
  /** The next one can't go through as things stand. */
  showWarningIcon?: boolean;
  onCardPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Leads to the recurring investments, and says how many there are. */
export function AutoInvestCard({
  auto_invest_for_success_text: title,
  auto_invest_description_text: description,
  upcomingOrderCount,
  showWarningIcon = false,
  onCardPress,
  style,
  testID,
}: AutoInvestCardProps) {
  return (
    <LinkCard
      icon={Repeat}
      title={title}
      description={description}
      testID={testID}
      style={style}
      onPress={onCardPress}
    >
      {showWarningIcon && <ZUIIcon source={WarningCircleFilled} size={16} color="R02" />}
      {upcomingOrderCount > 0 && (
        <ZelBadge text={String(upcomingOrderCount)} tone="primary" style={styles.count} />
      )}
    </LinkCard>
  );
}

const styles = StyleSheet.create({ count: { alignSelf: 'center' } });
