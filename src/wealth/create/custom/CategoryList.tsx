/*
 * Draws the categories as one card of pressable rows with lines between them. It keeps no state: a
 * press hands the whole category back through `onPress`, and the caller decides where that leads.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { CaretRight } from '@/forms-charts/icons/CaretRight';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { getCategoryIcon } from './categoryIcons';
import { IconTile } from './IconTile';
import type { EtfCategory } from './params';

interface CategoryListProps {
  categories: readonly EtfCategory[];
  onPress: (category: EtfCategory) => void;
}

/**
 * `name` is the React key and picks the icon, so it has to be unique in the list; `displayName` is
 * only read by the customer. Each divider belongs to the row below it: three categories get two
 * lines, and an empty list leaves an empty card.
 */
export function CategoryList({ categories, onPress }: CategoryListProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      {categories.map((category, index) => (
        <Fragment key={category.name}>
          {index > 0 && <ZUIDivider style={styles.divider} />}
          <AnimatedRipple
            role="button"
            aria-label={undefined}
            scaleOnPress={false}
            style={styles.row}
            onPress={() => onPress(category)}
          >
            <IconTile icon={getCategoryIcon(category.name)} />
            <ZUITextView variant="Sub3-Semi" style={styles.name}>
              {category.displayName}
            </ZUITextView>
            <ZUIIcon source={CaretRight} size={12} color="B03" />
          </AnimatedRipple>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * `overflow` comes after the spread, so it holds whatever the theme's card says, and keeps what
 * the rows draw inside the card's outline.
 */
const useStyles = makeStyles(({ card, spacing }) => ({
  card: {
    ...card,
    overflow: 'hidden',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s4,
  },
  name: { flex: 1 },
  divider: { marginHorizontal: spacing.s4 },
}));
