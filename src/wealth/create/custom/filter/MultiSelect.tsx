/*
 * Shows a select-all row and the options whose name contains the search words. It keeps no state
 * of its own: ticks, words and the select-all flag come in as props, and each press sends back a
 * whole new set of ticks. The select-all flag is separate from the ticks, so the two handlers
 * below have to keep them in step.
 */
import { ScrollView } from 'react-native';

import { SearchHeavy } from '@/forms-charts/icons/SearchHeavy';
import { useTranslations } from '@/localisation/context';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { makeStyles } from '@/ui/theme/useTheme';
import type { FilterOption } from '@/wealth/catalogue/store/records';

import type { Ticks } from './choices';
import { OptionRow } from './OptionRow';
import { testIds } from './testIds';

interface MultiSelectProps {
  data?: readonly FilterOption[];
  showSearchBar?: boolean;
  /**
   * An option without an entry counts as not ticked. One that was unticked stays in as false, so
   * read the values and not the keys.
   */
  defaultSelected?: Ticks;
  onSelectItem: (ticks: Ticks) => void;
  isAllSelected?: boolean;
  setIsAllSelected: (isOn: boolean) => void;
  defaultFilterSearchKeyWord?: string;
  setFilterSearchKeyWord: (words: string) => void;
}

/** The options of one filter section. The pop-up keeps what is ticked and typed. */
export function MultiSelect({
  data = [],
  showSearchBar,
  defaultSelected: ticks = {},
  onSelectItem,
  isAllSelected = false,
  setIsAllSelected,
  defaultFilterSearchKeyWord: words = '',
  setFilterSearchKeyWord,
}: MultiSelectProps) {
  const styles = useStyles();
  const texts = useTranslations().select_etf_popup_screen;
  // Both sides are put in lower case, so "tech" finds "Technology". The search only hides rows;
  // hidden options keep their ticks.
  const shown = data.filter(({ displayName }) =>
    displayName.toLowerCase().includes(words.toLowerCase()),
  );

  // Works on `data` and not on `shown`, so options hidden by the search change too. With a, b and
  // c, of which only a is shown, a press ticks all three, and the next one unticks all three.
  const toggleAll = () => {
    onSelectItem(Object.fromEntries(data.map(({ value }) => [value, !isAllSelected])));
    setIsAllSelected(!isAllSelected);
  };
  // With a, b and c all selected, a press on b turns select-all off and leaves a and c ticked. It
  // doesn't work the other way round: ticking the last open option by hand leaves select-all off.
  const toggle = (value: string) => {
    if (isAllSelected) setIsAllSelected(false);
    onSelectItem({ ...ticks, [value]: !ticks[value] });
  };

  // While the keyboard is open, "handled" lets the first tap on a row tick it, where it would
  // otherwise only close the keyboard.
  return (
    <>
      {showSearchBar && (
        <ZUITextInput
          aria-label={texts.search_caption}
          placeholder={texts.search_caption}
          autoCorrect={false}
          hideInfoMessage
          value={words}
          onChangeText={setFilterSearchKeyWord}
          RightComponent={
            <ZUIIcon source={SearchHeavy} size={16} color="B03" style={styles.icon} />
          }
          testID={testIds.SEARCH}
          containerStyle={styles.search}
          inputStyle={styles.input}
        />
      )}
      <ScrollView
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.options}
      >
        <OptionRow
          label={texts.select_all_cta}
          isChecked={isAllSelected}
          testID={testIds.HEADER}
          onPress={toggleAll}
        />
        {shown.map(({ value, displayName }) => (
          <OptionRow
            key={value}
            label={displayName}
            isChecked={Boolean(ticks[value])}
            testID={testIds.FILTER_OPTIONS}
            onPress={() => toggle(value)}
          />
        ))}
      </ScrollView>
    </>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  search: { marginTop: spacing.s3, marginHorizontal: spacing.s4 },
  input: { minWidth: 0 },
  icon: { marginRight: spacing.s3 },
  options: { paddingVertical: spacing.s1 },
}));
