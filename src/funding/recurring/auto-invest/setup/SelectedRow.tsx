import type { ReactNode } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { PartyRow } from '@/funding/recurring/auto-invest/parties/PartyRow';
import { Announced } from '@/ui/feedback/Announced';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface SelectedRowProps {
  label: string;
  /** What is chosen, or that something is to be */
  title: string;
  description?: string;
  /** Only where something is chosen */
  icon?: ReactNode;
  error?: string;
  /** Missing where it can't be changed */
  onPress?: () => void;
  testID: string;
  tag?: ReactNode;
}

/** A choice in the form, which opens its list. */
export function SelectedRow({
  label,
  title,
  description,
  icon,
  error,
  onPress,
  testID,
  tag,
}: SelectedRowProps) {
  const styles = useStyles();
  return (
    <View role="group" aria-label={label} style={styles.block}>
      <TextView upperCase variant="Label4-Wide" color="materialOnSurfaceVariant">
        {label}
      </TextView>
      <AnimatedRipple
        role="button"
        aria-label={undefined}
        disabled={!onPress}
        testID={testID}
        style={[styles.row, !!error && styles.wrong]}
        onPress={onPress}
      >
        <PartyRow
          icon={icon}
          title={title}
          titleColor={icon ? undefined : 'materialOnSurfaceVariant'}
          description={description}
          tag={tag}
        >
          {onPress && <ZUIIcon source={CaretRight} size={12} color="primaryPrimary" />}
        </PartyRow>
      </AnimatedRipple>
      {!!error && (
        <Announced>
          <TextView variant="Body-Regular-Sm" color="systemCriticalCritical">
            {error}
          </TextView>
        </Announced>
      )}
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  block: { gap: spacing.s2 },
  row: {
    minHeight: 60,
    justifyContent: 'center',
    padding: spacing.s3,
    borderWidth: 1,
    borderRadius: radius.m,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  wrong: { borderColor: colors.systemCriticalCritical },
}));
