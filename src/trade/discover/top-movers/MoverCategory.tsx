/*
 * Offers the mover categories as chips and leaves the choice to its parent, which passes the
 * selected one in and hears of another.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { MoverCategories } from '@/constants/trade';
import { useActTranslations } from '@/localisation/context';
import { ChipButtonGroup } from '@/ui/controls/ChipButtonGroup';

interface MoverCategoryProps {
  selectedCategory: MoverCategories;
  onCategoryChange: (category: MoverCategories) => void;
  containerStyle?: StyleProp<ViewStyle>;
}

/**
 * The chips and `selectedIndex` both come from this one array, so their positions agree.
 */
const categories = Object.values(MoverCategories);

/** By what securities stand out. */
export function MoverCategory({
  selectedCategory,
  onCategoryChange,
  containerStyle,
}: MoverCategoryProps) {
  const labels = useActTranslations().general.mover_categories;
  return (
    <ChipButtonGroup
      buttons={categories.map((value) => ({ value, label: labels[value] }))}
      selectedIndex={categories.indexOf(selectedCategory)}
      containerStyle={containerStyle}
      onPress={(_, { value }) => {
        // A press on the chosen chip is dropped, so the parent hears only of real changes.
        if (value !== selectedCategory) onCategoryChange(value);
      }}
    />
  );
}
