import { ScrollView, View } from 'react-native';

import { Check } from '@/forms-charts/icons/Check';
import { useTranslations } from '@/localisation/context';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import type { Option } from './options';

export const testIds = addPackage({
  /** Every search box carries it, whatever the list holds. */
  SEARCH_INPUT: 'country_code',
  MENU_ITEM: 'menu_item_',
  CONTAINER: 'container',
  BASE_DROPDOWN: 'base_dropdown',
});

export interface MenuListProps<Value = string> {
  /** The options that the search has left. */
  filteredResults: readonly Option<Value>[];
  selectedValue?: Value;
  onPress: (value: Value) => void;
}

/** The list in the sheet of `ZUISearchDropdown`, unless the caller brings one. */
export function MenuContentList<Value>({
  filteredResults,
  selectedValue,
  onPress,
}: MenuListProps<Value>) {
  const { no_result_found_caption: nothing } = useTranslations().general;
  const styles = useStyles();
  return (
    <ScrollView
      testID={testIds.CONTAINER}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      style={styles.list}
    >
      {filteredResults.length === 0 && (
        <ZUITextView role="status" variant="Body1-Reg" color="B03" style={styles.nothing}>
          {nothing}
        </ZUITextView>
      )}
      <View role="radiogroup">
        {filteredResults.map(({ label, value, disabled }, index) => {
          const isChosen = value === selectedValue;
          return (
            <ZUITouchableRipple
              key={`${String(value)}${index}`}
              role="radio"
              aria-label={label}
              aria-checked={isChosen}
              testID={testIds.MENU_ITEM + label}
              disabled={disabled}
              scaleOnPress={false}
              throttleTime={0}
              style={styles.option}
              onPress={() => onPress(value)}
            >
              <ZUITextView
                variant="Body2-Reg"
                color={isChosen ? 'B07' : 'B01'}
                style={styles.label}
              >
                {label}
              </ZUITextView>
              {isChosen && <ZUIIcon source={Check} size={16} color="B07" />}
            </ZUITouchableRipple>
          );
        })}
      </View>
    </ScrollView>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  list: { flex: 1 },
  nothing: { marginVertical: spacing.s4 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.s1,
    paddingVertical: spacing.s3,
    marginRight: spacing.s6,
    outlineOffset: -2,
  },
  label: { flexGrow: 1, flexShrink: 1 },
}));
