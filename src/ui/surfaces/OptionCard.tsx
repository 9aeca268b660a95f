import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import type { ColorName } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import { useSplit } from './useSplit';
import { ZUIDivider } from './ZUIDivider';
import { ZUIIcon } from './ZUIIcon';

export interface OptionRow {
  displayName: string;
  icon: IconComponent;
  iconColor?: ColorName;
  textColor?: ColorName;
  description?: string;
  /** Stands at the end of the row. */
  valueComponent?: ReactNode;
  onPress?: () => void;
  testId: string;
}

/** A group of a menu's rows. */
export function OptionCard({ option }: { option: { subSteps: OptionRow[] } }) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {option.subSteps.map((row, index) => (
        <View key={row.testId}>
          {index > 0 && <ZUIDivider color="B06" style={styles.divider} />}
          <Option {...row} />
        </View>
      ))}
    </View>
  );
}

function Option({
  displayName,
  icon,
  iconColor = 'B01',
  textColor = 'B01',
  description,
  valueComponent,
  onPress,
  testId,
}: OptionRow) {
  const styles = useStyles();
  const split = useSplit();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      scaleOnPress={false}
      style={styles.option}
      testID={testId}
      onPress={onPress}
    >
      <View style={styles.row}>
        <ZUIIcon source={icon} size={20} color={iconColor} />
        <View style={split.row}>
          <ZUITextView variant="Sub3-Semi" color={textColor} style={split.start}>
            {displayName}
          </ZUITextView>
          {valueComponent}
        </View>
        {onPress && <ZUIIcon source={CaretRight} size={16} color="B07" />}
      </View>
      {Boolean(description) && (
        <ZUITextView variant="Caption1-Reg" color="B03" style={styles.description}>
          {description}
        </ZUITextView>
      )}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: { overflow: 'hidden', borderRadius: radius.m, backgroundColor: colors.W01 },
  divider: { marginHorizontal: spacing.s4 },
  option: { padding: spacing.s4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s3 },
  description: { marginLeft: 20 + spacing.s3 },
}));
