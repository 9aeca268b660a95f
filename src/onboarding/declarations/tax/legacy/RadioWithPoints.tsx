import { StyleSheet, View } from 'react-native';

import {
  RadioInput,
  type RadioInputAdapterProps,
} from '@/forms-charts/form/adapters/RadioInputAdapter';
import { AppText } from '@/ui/text/AppText';
import { BulletList } from '@/ui/text/BulletList';
import { spacing } from '@/ui/theme/appTheme';
import { useTheme } from '@/ui/theme/useTheme';

interface RadioWithPointsProps extends RadioInputAdapterProps {
  points?: readonly string[];
  showBullets?: boolean;
}

/** A question of the older forms, with points to consider. */
export function RadioWithPoints({ label, points, showBullets, ...radio }: RadioWithPointsProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.block}>
      <AppText variant="body2" type="semiBold" color={colors.B01}>
        {label}
      </AppText>
      {points && (
        <BulletList
          variant="Caption1-Reg"
          lines={points}
          marks={showBullets ? 'bullets' : 'none'}
          style={{ gap: spacing.xxxs }}
        />
      )}
      <RadioInput
        aria-label={label}
        selectedCircleColor={colors.B07}
        textColor={colors.B01}
        {...radio}
      />
    </View>
  );
}

const styles = StyleSheet.create({ block: { gap: spacing.xxs } });
