/*
 * Shows the chosen item in a field and lets the user replace it from a sheet of radio rows. The
 * choice belongs to the caller: value comes in, onChange goes out, and the field shows a new item
 * only once the caller passes its value back. The component itself keeps just whether the sheet is
 * open. Picking a row or pressing the adding row also closes the sheet.
 */
import { useId } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AddNewButton } from './AddNewButton';
import { SingleSelectBottomSheetTestIDs as testIds } from './testIds';

interface SheetItem<Value> {
  /**
   * Must be unique in the list, being both the React key and what the chosen value is matched
   * against; of two equal ones, only the first could show as selected.
   */
  value: Value;
  label: string;
  subLabel?: string;
}

interface SingleSelectBottomSheetProps<Value> {
  label: string;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  /**
   * A value that matches no item counts as nothing chosen: the placeholder shows and no row is
   * marked.
   */
  value?: Value;
  menuItems: readonly SheetItem<Value>[];
  onChange: (value: Value) => void;
  disabled?: boolean;
  /**
   * A non-empty text changes the border and appears below the field, which points to it through
   * infoId.
   */
  error?: string;
  /** The sheet's last row, which adds an item. */
  addNew?: { title: string; onPress: () => void };
  testID?: string;
}

/** A field whose answers take two lines each: an account, a portfolio. They stand in a sheet. */
export function SingleSelectBottomSheet<Value extends string | number>({
  label,
  placeholder,
  value,
  menuItems,
  onChange,
  disabled = false,
  error,
  addNew,
  testID,
}: SingleSelectBottomSheetProps<Value>) {
  const styles = useStyles();
  const infoId = useId();
  const [isOpen, open, close] = useBooleanState();
  const chosen = menuItems.find((item) => item.value === value);
  // Label "Account" with item "Savings" and subLabel "1234" gives "Account, Savings, 1234"; with
  // no choice and no placeholder, the filter leaves just "Account".
  const spoken = [label, chosen?.label ?? placeholder, chosen?.subLabel].filter(Boolean).join(', ');
  return (
    <View testID={testID}>
      <FieldLabel text={label} variant="Caption4-Input" />
      <AnimatedRipple
        role="button"
        aria-label={spoken}
        aria-expanded={isOpen}
        {...{ 'aria-describedby': infoId }}
        disabled={disabled}
        scaleOnPress={false}
        throttleTime={0}
        style={[styles.field, Boolean(error) && styles.wrong]}
        onPress={open}
      >
        {/* One text: from two, checks of the spoken name read a single long word. */}
        <ZUITextView
          testID={testIds.ITEM_NAME}
          variant={chosen ? 'Sub3-Semi' : 'Body2-Reg'}
          color={chosen ? 'B01' : 'B04'}
          style={styles.text}
        >
          {chosen?.label ?? placeholder}
          {chosen?.subLabel ? (
            <ZUITextView variant="Caption1-Reg" color="B03">
              {`\n${chosen.subLabel}`}
            </ZUITextView>
          ) : null}
        </ZUITextView>
        {!disabled && <ZUIIcon source={CaretDown} size={16} color="B01" />}
      </AnimatedRipple>
      <FieldInfo id={infoId} state={error ? 'error' : 'default'} variant="Caption2-Reg">
        {error}
      </FieldInfo>
      <ZUIBottomSheet isVisible={isOpen} title={label} onDismiss={close}>
        <RadioGroup aria-label={label}>
          {menuItems.map((item) => (
            <RadioRow
              key={item.value}
              isMarkLast
              title={item.label}
              caption={item.subLabel}
              isSelected={item === chosen}
              onPress={() => {
                // Nothing here compares with the current value, so the caller should expect to
                // receive the one it already has.
                onChange(item.value);
                close();
              }}
            />
          ))}
        </RadioGroup>
        {addNew && (
          <AddNewButton
            title={addNew.title}
            onPress={() => {
              // Closing comes before the caller's handler, so that a form opened there isn't left
              // with this sheet over it.
              close();
              addNew.onPress();
            }}
          />
        )}
      </ZUIBottomSheet>
    </View>
  );
}

/**
 * The error style follows the field style in the array, so its border colour replaces the default;
 * minHeight leaves room for the second line.
 */
const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B06,
    borderRadius: radius.s,
    backgroundColor: colors.W02,
  },
  wrong: { borderColor: colors.R02 },
  text: { flex: 1 },
}));
