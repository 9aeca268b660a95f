/*
 * Draws the heading line of a basket category: its role, at most one tag as a chip, and an edit
 * link if the caller passes a handler. A disabled category only gets a paler role; its tag and
 * link stay as they are.
 */
import { StyleSheet, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { spacing } from '@/ui/theme/tokens';
import type { BasketCategory } from '@/wealth/catalogue/store/basketSelectors';
import { RecText } from '@/wealth/create/recommender/RecText';
import { basketTestIds as testIds } from '@/wealth/create/recommender/testIds';

import { Chip } from './Chip';

/** Only the first that applies is shown. */
const tagTexts = [
  ['free', 'free_text'],
  ['popular', 'popular_text'],
  ['advanced', 'advance_text'],
  ['new', 'new_text'],
] as const;

interface CategoryHeaderProps {
  category: BasketCategory;
  /** Brings the edit link. */
  onEdit?: () => void;
}

export function CategoryHeader({ category, onEdit }: CategoryHeaderProps) {
  const texts = useTranslations().recommender_result.basket;
  const { role, tags, categoryDisabled } = category;

  function showTags() {
    // The order of tagTexts decides: with both popular and new set, popular is found first and the
    // chip is not marked as new. If no tag is set, the empty array leaves both names undefined and
    // no chip is drawn.
    const [tag, text] = tagTexts.find(([name]) => tags?.[name]) ?? [];
    return text && <Chip label={texts[text]} isNew={tag === 'new'} />;
  }

  return (
    <View style={styles.row}>
      <RecText
        variant="subtitle3"
        tone={categoryDisabled ? 'B04' : 'B01'}
        testID={testIds.RESULT_BASKET_PORT_CATEGORY}
      >
        {role}
      </RecText>
      {showTags()}
      {onEdit && (
        <View style={styles.edit}>
          <ZUITextButton size="small" testID={testIds.EDIT_CTA} onPress={onEdit}>
            {texts.edit_cta}
          </ZUITextButton>
        </View>
      )}
    </View>
  );
}

/**
 * The automatic margin pushes the link to the far end; a long role may wrap the line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.s2 },
  edit: { marginLeft: 'auto' },
});
