import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { FundsOption } from './options';

interface ManageFundOptionItemProps<Key> extends Omit<FundsOption, 'value'> {
  value: Key;
  icon: IconComponent;
  onPress?: (value: Key) => void;
}

/** A way to move money, and why it can't be used at the moment. */
export function ManageFundOptionItem<Key extends string>({
  title,
  description,
  icon,
  value,
  showPill,
  pillText,
  disabled = false,
  warningText,
  testID,
  onPress = () => {},
}: ManageFundOptionItemProps<Key>) {
  const styles = useStyles();
  const color = disabled ? 'B04' : undefined;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      disabled={disabled}
      scaleOnPress={false}
      testID={testID}
      style={styles.row}
      onPress={() => onPress(value)}
    >
      <ZUIIcon source={icon} size={20} color={color ?? 'B07'} />
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi" color={color}>
          {title}
        </ZUITextView>
        {showPill && Boolean(pillText) && (
          <View style={styles.pill}>
            <ZUITextView variant="Caption2-Semi" color={color ?? 'primaryOnContainer'}>
              {pillText}
            </ZUITextView>
          </View>
        )}
        <ZUITextView variant="Caption1-Reg" color={color ?? 'B03'} style={styles.description}>
          {description}
        </ZUITextView>
        {disabled && Boolean(warningText) && (
          <ZUITextView variant="Caption1-Reg" color="R02">
            {warningText}
          </ZUITextView>
        )}
      </View>
      <ZUIIcon source={CaretRight} size={16} color="B04" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  row: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s4,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
    outlineOffset: -2,
  },
  texts: { flex: 1, gap: 2 },
  pill: {
    alignSelf: 'flex-start',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: colors.primaryContainer,
  },
  description: { width: '90%' },
}));
