import { type ComponentProps, useState } from 'react';
import { StyleSheet } from 'react-native';

import { DefaultMenu, type MenuProps } from '@/forms-charts/form/adapters/DefaultMenu';
import { SelectInputAdapter } from '@/forms-charts/form/adapters/SelectInputAdapter';
import { useTranslations } from '@/localisation/context';
import { SearchTextInput } from '@/ui/fields/searchComponents';
import { getColor, spacing } from '@/ui/theme/appTheme';

/** The older dropdown for long lists: its menu begins with a search box. */
export function EmploymentSectorInput(props: ComponentProps<typeof SelectInputAdapter<string>>) {
  return (
    <SelectInputAdapter menuComponent={SearchMenu} menuContainerStyle={styles.menu} {...props} />
  );
}

function SearchMenu({ menuItems, ...menu }: MenuProps<string>) {
  const { kit } = useTranslations();
  const [search, setSearch] = useState('');
  const wanted = search.trim().toLowerCase();
  return (
    <>
      <SearchTextInput
        aria-label={kit.search_text}
        placeholder={kit.search_text}
        autoCorrect={false}
        value={search}
        containerStyle={styles.search}
        style={styles.searchText}
        onChangeText={setSearch}
      />
      <DefaultMenu
        {...menu}
        menuItems={menuItems.filter(({ label }) => label.toLowerCase().includes(wanted))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  menu: { marginTop: -32, maxHeight: 300 },
  search: {
    margin: spacing.xxs,
    borderWidth: 1,
    borderColor: getColor('N.8'),
    borderRadius: 4,
    backgroundColor: getColor('N.1'),
  },
  searchText: { minWidth: 0, padding: 0, fontSize: 16, color: getColor('N.15') },
});
