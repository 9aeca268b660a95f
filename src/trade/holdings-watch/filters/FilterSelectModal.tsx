import { useState } from 'react';
import { View } from 'react-native';

import { useActTranslations } from '@/localisation/context';
import { type FilterItem, Filters } from '@/ui/controls/Filters';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIDs = addPackage({
  FILTER_BY_HEADER_TEXT: 'filter_by_header_text',
  APPLY_CTA: 'apply_cta',
  RESET_CTA: 'reset_cta',
});

interface FilterSelectModalProps<Item extends FilterItem> {
  isVisible: boolean;
  /** Reset goes back to the first. */
  filters: readonly Item[];
  /** The one that is applied. */
  value: Item;
  /** The caller hides the sheet. */
  onSelect: (item: Item) => void;
  onDismiss: () => void;
}

/** Picks the market that a list is narrowed to. */
export function FilterSelectModal<Item extends FilterItem>({
  isVisible,
  filters,
  value,
  onSelect,
  onDismiss,
}: FilterSelectModalProps<Item>) {
  const styles = useStyles();
  const texts = useActTranslations().general;
  const [choice, setChoice] = useState(value);
  const first = filters[0] ?? value;
  const choose = (chosen: string) =>
    setChoice(filters.find((item) => item.value === chosen) ?? first);
  const reset = () => {
    setChoice(first);
    onSelect(first);
  };
  const dismiss = () => {
    setChoice(value);
    onDismiss();
  };
  return (
    <ZUIBottomSheetModal isVisible={isVisible} title={texts.filter_text} onDismiss={dismiss}>
      <ZUITextView role="heading" variant="Sub3-Semi" testID={testIDs.FILTER_BY_HEADER_TEXT}>
        {texts.market_text}
      </ZUITextView>
      <Filters
        aria-label={texts.market_text}
        filters={filters}
        selected={choice.value}
        onFilterSelect={choose}
      />
      <View style={styles.footer}>
        <ZUIButton
          uppercase
          size="medium"
          variant="outlined"
          disabled={choice.value === first.value}
          testID={testIDs.RESET_CTA}
          containerStyle={styles.button}
          onPress={reset}
        >
          {texts.reset_cta}
        </ZUIButton>
        <ZUIButton
          uppercase
          size="medium"
          testID={testIDs.APPLY_CTA}
          containerStyle={styles.button}
          onPress={() => onSelect(choice)}
        >
          {texts.apply_cta}
        </ZUIButton>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  footer: { flexDirection: 'row', gap: spacing.s3, marginTop: spacing.s8 },
  button: { flex: 1 },
}));
