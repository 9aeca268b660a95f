import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as repeat } from '@/forms-charts/icons/phosphor/repeat';
import { WarningCircleFilled } from '@/forms-charts/icons/WarningCircleFilled';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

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
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      onPress={onCardPress}
      style={[styles.card, style]}
    >
      <View style={styles.tile}>
        <ZUIIcon source={Repeat} size={20} color="primaryOnContainer" />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
      {showWarningIcon && <ZUIIcon source={WarningCircleFilled} size={16} color="R02" />}
      {upcomingOrderCount > 0 && (
        <ZelBadge text={String(upcomingOrderCount)} tone="primary" style={styles.count} />
      )}
      <ZUIIcon source={CaretRight} size={12} color="B07" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.W02,
  },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainer,
  },
  texts: { flex: 1 },
  count: { alignSelf: 'center' },
}));
