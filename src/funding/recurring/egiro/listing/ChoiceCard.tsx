import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IconContainer } from '@/forms-charts/icons/IconContainer';
import { CheckMark } from '@/ui/controls/CheckMark';
import { useLargeText } from '@/ui/hooks/useLargeText';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import type { IconSource } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';

interface ChoiceCardProps {
  icon: IconSource;
  isSelected: boolean;
  onPress: () => void;
  'aria-label'?: string;
  testID: string;
  checkboxTestID: string;
  children: ReactNode;
}

/** One way to pay among several: a bank account or a method. */
export function ChoiceCard({
  icon,
  isSelected,
  'aria-label': label,
  checkboxTestID,
  children,
  ...rest
}: ChoiceCardProps) {
  const styles = useStyles();
  const isLarge = useLargeText();
  const picture = <IconContainer icon={icon} iconSize={24} />;
  return (
    <AnimatedRipple
      {...rest}
      role="radio"
      aria-label={label}
      aria-checked={isSelected}
      throttleTime={0}
      style={[styles.card, isSelected && styles.selected]}
    >
      {!isLarge && picture}
      <View style={styles.texts}>
        {isLarge && picture}
        {children}
      </View>
      {isSelected && (
        <View testID={checkboxTestID}>
          <CheckMark checked type="round" size={20} />
        </View>
      )}
    </AnimatedRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  selected: { borderColor: colors.primaryOutline, backgroundColor: colors.primaryContainerLow },
  texts: { flex: 1 },
}));
