/*
 * Shows the chosen dialling code in a narrow field and opens a menu with a search box over a list
 * of countries. Only whether the menu is open is kept here. The search text, both lists and the
 * choice belong to the caller, who has to narrow the lists as the text changes. Picking a row
 * reports the whole entry and closes the menu.
 */
import { View } from 'react-native';

import type { CountryItem } from '@/app/init/store/countrySelectors';
import { CountryFlag } from '@/forms-charts/icons/CountryFlag';
import { SearchHeavy } from '@/forms-charts/icons/SearchHeavy';
import { useTranslations } from '@/localisation/context';
import { labelOf } from '@/shared/account/phone';
import { Announced } from '@/ui/feedback/Announced';
import { ZUIBaseDropdown } from '@/ui/fields/ZUIBaseDropdown';
import { ZUITextInput } from '@/ui/fields/ZUITextInput';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import { LongList } from '@/ui/wrappers/LongList';

const testIds = addPackage({
  COUNTRY_CODE: 'country_code',
  SEARCH_COUNTRY: 'search_country_input',
  COUNTRY_NAME: 'country_name',
  COUNTRY_CODE_MODAL: 'country_code_modal',
});

export type CountryCodeEntry = CountryItem;

interface CountryCodeSelectorProps {
  /** The label of the chosen entry. */
  countryName: string;
  /**
   * Shown first, above a divider. The rows are keyed by country code across both lists, so an
   * entry should not stand in both.
   */
  topCountryList: readonly CountryCodeEntry[];
  countryList: readonly CountryCodeEntry[];
  /** The dialling code, with its plus. */
  value: string;
  /**
   * Passed through to the search box. Closing the menu doesn't clear it, so a search is still
   * there on reopening unless the caller resets it.
   */
  searchValue: string;
  onSelect: (entry: CountryCodeEntry) => void;
  onSearchTextChange: (text: string) => void;
}

/** The dialling code, chosen from a menu that can be searched. */
export function CountryCodeSelector({
  countryName,
  topCountryList,
  countryList,
  value,
  searchValue,
  onSelect,
  onSearchTextChange,
}: CountryCodeSelectorProps) {
  const styles = useStyles();
  const { forms, general } = useTranslations();
  const { search_text } = forms.placeholders.select_mobile_number_screen;
  const [isOpen, open, close] = useBooleanState();
  const renderRow = ({ item, index }: { item: CountryCodeEntry; index: number }) => {
    // Compared by label and not by dialling code, because countries can share one: with +1 chosen,
    // both the United States and Canada would be marked.
    const isChosen = item.label === countryName;
    // Upper case makes the comparison below work for "uk" too. The flag is then asked for as GB,
    // the ISO code of the United Kingdom; other codes pass unchanged.
    const code = item.code.toUpperCase();
    // The divider belongs to the first row after the top countries: with three of them it is drawn
    // above index 3. If there are none, the check for index > 0 keeps it from appearing above the
    // very first row, and if no other country follows, no row reaches that index.
    return (
      <>
        {index > 0 && index === topCountryList.length && <View style={styles.divider} />}
        <AnimatedRipple
          role="button"
          aria-label={labelOf(item)}
          aria-selected={isChosen}
          scaleOnPress={false}
          testID={`${testIds.COUNTRY_NAME}_${item.label}`}
          style={[styles.row, isChosen && styles.chosen]}
          onPress={() => {
            // The caller gets the entry before the menu closes, and picking the row that is
            // already chosen reports it again.
            onSelect(item);
            close();
          }}
        >
          <CountryFlag code={code === 'UK' ? 'GB' : code} width={17} />
          <ZUITextView
            variant="Caption1-Reg"
            color={isChosen ? 'W01' : 'B01'}
            numberOfLines={2}
            style={styles.label}
          >
            {labelOf(item)}
          </ZUITextView>
        </AnimatedRipple>
      </>
    );
  };
  // Pressing the field toggles the menu. Both lists are joined into one, so the message about no
  // results appears only when neither has an entry left. Letting handled taps through means that a
  // row responds to the first tap while the keyboard is still up from searching.
  return (
    <ZUIBaseDropdown
      label={forms.labels.select_mobile_number_screen.country_text}
      labelProps={{ numberOfLines: 1 }}
      value={value}
      testID={testIds.COUNTRY_CODE}
      isMenuVisible={isOpen}
      dismissKeyboardOnPress
      containerStyle={styles.field}
      menuContainerStyle={styles.menu}
      onDropDownPress={isOpen ? close : open}
      onDropdownDismiss={close}
    >
      <View testID={testIds.COUNTRY_CODE_MODAL} style={styles.list}>
        <ZUITextInput
          aria-label={search_text}
          placeholder={search_text}
          value={searchValue}
          leftActionButtonIcon={SearchHeavy}
          testID={testIds.SEARCH_COUNTRY}
          containerStyle={styles.inset}
          inputStyle={styles.search}
          onChange={onSearchTextChange}
        />
        <LongList
          data={[...topCountryList, ...countryList]}
          keyExtractor={({ code }) => code}
          keyboardShouldPersistTaps="handled"
          renderItem={renderRow}
          ListEmptyComponent={
            <Announced>
              <ZUITextView variant="Caption1-Reg" color="B03" style={styles.inset}>
                {general.no_result_found_caption}
              </ZUITextView>
            </Announced>
          }
        />
      </View>
    </ZUIBaseDropdown>
  );
}

/**
 * The menu is wider than the field, as its rows need room for a flag and a name. The capped height
 * with flexShrink keeps the search box and the list within the menu, and the minimum of 44 keeps a
 * row with a short label easy to press.
 */
const useStyles = makeStyles(({ colors, spacing }) => ({
  field: { width: 104 },
  menu: { width: 180, maxHeight: 302 },
  list: { flexShrink: 1, maxHeight: 300 },
  inset: { margin: spacing.s2 },
  // A browser's input would be wider than the menu.
  search: { width: 0, minWidth: 0 },
  divider: { height: 2, backgroundColor: colors.B05 },
  row: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    paddingHorizontal: spacing.s3,
  },
  chosen: { backgroundColor: colors.B07 },
  label: { flex: 1 },
}));
