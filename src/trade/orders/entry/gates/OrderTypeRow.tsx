import { View } from 'react-native';

import { ParsedOrderTypeEnum } from '@/constants/money';
import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { Unlimited } from '@/forms-charts/icons/ic_unlimited';
import { regular as slice } from '@/forms-charts/icons/phosphor/chart-pie-slice';
import { regular as crosshair } from '@/forms-charts/icons/phosphor/crosshair';
import { regular as dollar } from '@/forms-charts/icons/phosphor/currency-dollar';
import { regular as hand } from '@/forms-charts/icons/phosphor/hand-palm';
import { regular as stack } from '@/forms-charts/icons/phosphor/stack';
import { useActTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZelBadge } from '@/ui/surfaces/ZelBadge';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const ByAmount = createIcon(dollar, phosphor);
const icons: Partial<Record<ParsedOrderTypeEnum, IconComponent>> = {
  MARKET_SHARE: createIcon(stack, phosphor),
  LIMIT: createIcon(crosshair, phosphor),
  STOP: createIcon(hand, phosphor),
  ODD_LOT_LIMIT: createIcon(slice, phosphor),
  RECURRING_MARKET_VALUE: Unlimited,
};

interface OrderTypeRowProps {
  value: ParsedOrderTypeEnum;
  label?: string;
  description?: string;
  /** Why it can't be chosen now. */
  disabledText?: string;
  /** Without a reason to show. */
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

export function OrderTypeRow({
  value,
  label,
  description,
  disabledText,
  disabled = Boolean(disabledText),
  onPress,
  testID,
}: OrderTypeRowProps) {
  const styles = useStyles();
  const { general } = useActTranslations();
  const showNewTag = value === ParsedOrderTypeEnum.ODD_LOT_LIMIT;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      disabled={disabled}
      testID={testID}
      style={styles.row}
      onPress={onPress}
    >
      <View style={[styles.tile, disabled && styles.quiet]}>
        <ZUIIcon
          source={icons[value] ?? ByAmount}
          size={20}
          color={disabled ? 'B04' : 'primaryOnContainer'}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.title}>
          <ZUITextView variant="Sub3-Semi" color={disabled ? 'B04' : 'B01'} style={styles.label}>
            {label}
          </ZUITextView>
          {showNewTag && <ZelBadge text={general.new_tag} tone="secondary" />}
        </View>
        <ZUITextView variant="Caption1-Reg" color={disabled ? 'B04' : 'B03'}>
          {description}
        </ZUITextView>
        {Boolean(disabledText) && (
          <ZUITextView variant="Caption1-Semi" color="G04">
            {disabledText}
          </ZUITextView>
        )}
      </View>
      {!disabled && <ZUIIcon source={CaretRight} size={16} color="B03" />}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3, paddingVertical: spacing.s3 },
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing.s2,
    backgroundColor: colors.primaryContainer,
  },
  quiet: { backgroundColor: colors.neutralContainer },
  texts: { flex: 1, gap: 2 },
  title: { flexDirection: 'row', alignItems: 'center', gap: spacing.s2 },
  label: { flexShrink: 1 },
}));
