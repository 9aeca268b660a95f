import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { CaretUp } from '@/forms-charts/icons/CaretUp';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUICollapsibleView } from '@/ui/surfaces/ZUICollapsibleView';
import { type IconSource, ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface CategoryCardProps {
  icon: IconSource;
  title: string;
  description: string;
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
}

export function CategoryCard({ icon, title, description, isOpen, ...props }: CategoryCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        aria-expanded={isOpen}
        throttleTime={0}
        style={styles.header}
        onPress={props.onToggle}
      >
        <View style={styles.icon}>
          <ZUIIcon source={icon} size={14} color="materialOnSurface" />
        </View>
        <View style={styles.texts}>
          <TextView variant="Body-Bolder-Lg">{title}</TextView>
          <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
            {description}
          </TextView>
        </View>
        <ZUIIcon source={isOpen ? CaretUp : CaretDown} size={16} color="materialOnSurfaceVariant" />
      </AnimatedRipple>
      <ZUICollapsibleView expanded={isOpen} style={styles.content}>
        {props.children}
      </ZUICollapsibleView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  card: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.s4, padding: spacing.s4 },
  icon: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: colors.neutralContainer,
  },
  texts: { flex: 1 },
  content: { paddingHorizontal: spacing.s4, paddingBottom: spacing.s4 },
}));
