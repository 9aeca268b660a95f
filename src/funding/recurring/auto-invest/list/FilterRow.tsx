import { ScrollView } from 'react-native';

import { autoInvestListTestIDs as ids } from '@/funding/recurring/auto-invest/introTestIds';
import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

export type Filter = 'portfolio' | 'all' | 'active' | 'paused';

interface FilterRowProps {
  selected: Filter;
  /** "To Retirement", where the list was opened for a portfolio that has some */
  portfolioText?: string;
  onSelect: (filter: Filter) => void;
}

export function FilterRow({ selected, portfolioText, onSelect }: FilterRowProps) {
  const styles = useStyles();
  const { kit, brand_refresh } = useTranslations();
  const { filters } = brand_refresh.auto_invest_screen.list_section;
  const chips: { key: Filter; label: string }[] = [
    ...(portfolioText ? [{ key: 'portfolio' as const, label: portfolioText }] : []),
    ...(['all', 'active', 'paused'] as const).map((key) => ({ key, label: filters[key] })),
  ];
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} style={styles.strip}>
      <RadioGroup aria-label={kit.filter_cta} style={styles.row}>
        {chips.map(({ key, label }) => (
          <AnimatedRipple
            key={key}
            role="radio"
            aria-label={label}
            aria-checked={key === selected}
            throttleTime={0}
            hitSlop={6}
            testID={ids.FILTER_BTN}
            style={[styles.chip, key === selected && styles.selected]}
            onPress={() => onSelect(key)}
          >
            <TextView
              variant="Label-Regular-Lg"
              color={key === selected ? 'primaryOnPrimary' : 'materialOnSurface'}
            >
              {label}
            </TextView>
          </AnimatedRipple>
        ))}
      </RadioGroup>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { flexGrow: 0 },
  row: { flexDirection: 'row', gap: spacing.s2 },
  chip: {
    minHeight: 32,
    justifyContent: 'center',
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: colors.materialOutlineVariant,
    backgroundColor: colors.materialSurfaceBright,
  },
  selected: { borderColor: colors.primaryPrimary, backgroundColor: colors.primaryPrimary },
}));
