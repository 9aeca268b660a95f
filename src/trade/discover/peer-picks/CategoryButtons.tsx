import { ScrollView } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { textScaling } from '@/ui/theme/tokens';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Category } from './getCategories';
import { testIDs } from './testIDs';

const HEIGHT = 44;

interface CategoryButtonsProps {
  categories: readonly Category[];
  selected: string;
  onSelect: (category: Category) => void;
}

export function CategoryButtons({ categories, selected, onSelect }: CategoryButtonsProps) {
  const styles = useStyles();
  const labels: Partial<Record<string, string>> = useActTranslations().peer_picks_screen.categories;
  return (
    <ScrollView
      horizontal
      role="tablist"
      {...arrowKeys('tab')}
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {categories.map((category) => {
        const isSelected = category.name === selected;
        return (
          <AnimatedRipple
            key={category.name}
            role="tab"
            aria-label={undefined}
            aria-selected={isSelected}
            throttleTime={0}
            testID={testIDs.CATEGORY_BUTTON}
            style={[styles.button, isSelected && styles.selected]}
            onPress={() => onSelect(category)}
          >
            <ZUITextView
              variant={isSelected ? 'Sub3-Semi' : 'Body2-Reg'}
              numberOfLines={1}
              maxFontSizeMultiplier={textScaling.controlLabel}
            >
              {labels[category.name.toLowerCase().replaceAll(' ', '_')] ?? category.name}
            </ZUITextView>
          </AnimatedRipple>
        );
      })}
    </ScrollView>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  strip: { flexGrow: 0, height: HEIGHT },
  row: { gap: spacing.s2, paddingHorizontal: spacing.s4 },
  button: {
    justifyContent: 'center',
    height: HEIGHT,
    paddingHorizontal: spacing.s4,
    borderWidth: 1,
    borderRadius: HEIGHT / 2,
    borderColor: colors.B06,
    backgroundColor: colors.G01,
  },
  selected: { borderColor: colors.B07, backgroundColor: colors.B06 },
}));
