import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { AnimatedRipple, type PressHandler } from '@/ui/press/AnimatedRipple';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles, useTheme } from '@/ui/theme/useTheme';

import { ZUIIcon } from './ZUIIcon';

interface LinkCardProps {
  icon: IconComponent;
  /** Of the icon's tile; the app's own blue without them. */
  colors?: { container: string; onContainer: string };
  title: string;
  description: ReactNode;
  /** Stands before the arrow. */
  children?: ReactNode;
  onPress?: PressHandler;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Leads to another part of the app. */
export function LinkCard({
  icon,
  colors,
  title,
  description,
  children,
  onPress,
  style,
  testID,
}: LinkCardProps) {
  const styles = useStyles();
  const theme = useTheme().colors;
  return (
    <AnimatedRipple
      role="button"
      aria-label={undefined}
      testID={testID}
      style={[styles.card, style]}
      onPress={onPress}
    >
      <View style={[styles.tile, { backgroundColor: colors?.container ?? theme.primaryContainer }]}>
        <ZUIIcon source={icon} size={20} color={colors?.onContainer ?? 'primaryOnContainer'} />
      </View>
      <View style={styles.texts}>
        <ZUITextView variant="Sub3-Semi">{title}</ZUITextView>
        <ZUITextView variant="Caption1-Reg" color="B03">
          {description}
        </ZUITextView>
      </View>
      {children}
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
  },
  texts: { flex: 1 },
}));
