import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

interface LinkCardProps {
  icon: IconComponent;
  title: string;
  description: string;
  onPress: () => void;
  testID?: string;
}

/** Leads from the home to another part of the brokerage. */
export function LinkCard({ icon, title, description, onPress, testID }: LinkCardProps) {
  const styles = useStyles();
  const { products } = useTheme();
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      style={styles.card}
      onPress={onPress}
    >
      <View style={styles.tile}>
        <ZUIIcon source={icon} size={20} color={products.brokerage.onContainer} />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
      <ZUIIcon source={CaretRight} size={12} color="B07" />
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, products, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    marginHorizontal: spacing.s4,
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
    backgroundColor: products.brokerage.container,
  },
  texts: { flex: 1 },
}));
