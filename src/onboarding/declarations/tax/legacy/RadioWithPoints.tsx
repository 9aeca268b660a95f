import { StyleSheet, View } from 'react-native';

import { BulletPoints } from '@/forms-charts/form/adapters/BulletPoints';
import {
  RadioInput,
  type RadioInputAdapterProps,
} from '@/forms-charts/form/adapters/RadioInputAdapter';
import { AppText } from '@/ui/text/AppText';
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
        <BulletPoints
          points={points}
          showBullets={showBullets}
          color={colors.B03}
          gap={spacing.xxxs}
          renderText={(point) => (
            <AppText variant="caption1" color={colors.B03}>
              {point}
            </AppText>
          )}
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
