import { ScrollView, View } from 'react-native';

import { Check } from '@/forms-charts/icons/Check';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { ZUIDivider } from '@/ui/surfaces/ZUIDivider';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

interface MenuOption {
  label: string;
  /** Without it the option is the title of those that follow. */
  value?: string;
  disabled?: boolean;
}

interface MenuWithSubChildProps {
  filteredResults: readonly MenuOption[];
  selectedValue?: string;
  onPress: (value: string) => void;
  testID?: string;
}

/** A list in titled groups, for fields with a search box. */
export function MenuWithSubChild({
  filteredResults,
  selectedValue,
  onPress,
  testID,
}: MenuWithSubChildProps) {
  const styles = useStyles();
  return (
    <ScrollView
      testID={testID}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      style={styles.menu}
    >
      <View role="radiogroup" {...arrowKeys('radio')}>
        {filteredResults.map(({ label, value, disabled }, index) => {
          if (!value) {
            return (
              <View key={label + index}>
                {index > 0 && <ZUIDivider style={styles.divider} />}
                <ZUITextView variant="Sub3-Semi" color="B03" style={styles.title}>
                  {label}
                </ZUITextView>
              </View>
            );
          }
          const isChosen = value === selectedValue;
          return (
            <ZUITouchableRipple
              key={value + index}
              role="radio"
              aria-label={label}
              aria-checked={isChosen}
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
  menu: { flex: 1 },
  divider: { marginVertical: spacing.s2 },
  title: { paddingVertical: spacing.s2 },
  option: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: spacing.s3,
    outlineOffset: -2,
  },
  label: { flex: 1 },
}));
