import { useId } from 'react';
import { View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { FieldInfo } from '@/ui/fields/FieldInfo';
import { FieldLabel } from '@/ui/fields/FieldLabel';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { AddNewButton } from './AddNewButton';
import { SingleSelectBottomSheetTestIDs as testIds } from './testIds';

interface SheetItem<Value> {
  value: Value;
  label: string;
  subLabel?: string;
}

interface SingleSelectBottomSheetProps<Value> {
  label: string;
  /** Shown while nothing is chosen. */
  placeholder?: string;
  value?: Value;
  menuItems: readonly SheetItem<Value>[];
  onChange: (value: Value) => void;
  disabled?: boolean;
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
        <View role="radiogroup" aria-label={label} {...arrowKeys('radio')}>
          {menuItems.map((item) => (
            <ItemRow
              key={item.value}
              item={item}
              isChosen={item === chosen}
              onPress={() => {
                onChange(item.value);
                close();
              }}
            />
          ))}
        </View>
        {addNew && (
          <AddNewButton
            title={addNew.title}
            onPress={() => {
              close();
              addNew.onPress();
            }}
          />
        )}
      </ZUIBottomSheet>
    </View>
  );
}

interface ItemRowProps {
  item: Omit<SheetItem<unknown>, 'value'>;
  isChosen: boolean;
  onPress: () => void;
}

function ItemRow({ item: { label, subLabel }, isChosen, onPress }: ItemRowProps) {
  const styles = useStyles();
  return (
    <AnimatedRipple
      role="radio"
      aria-label={[label, subLabel].filter(Boolean).join(', ')}
      aria-checked={isChosen}
      scaleOnPress={false}
      throttleTime={0}
      style={[styles.item, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <View style={styles.texts}>
        <ZUITextView variant={isChosen ? 'Sub3-Semi' : 'Body2-Reg'}>{label}</ZUITextView>
        {subLabel ? (
          <ZUITextView variant="Caption1-Reg" color="B03">
            {subLabel}
          </ZUITextView>
        ) : null}
      </View>
      <ZUIRadioButton value={label} status={isChosen ? 'checked' : 'unchecked'} />
    </AnimatedRipple>
  );
}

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
  texts: { flex: 1, gap: spacing.s1 },
  item: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s3,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
    outlineOffset: -2,
  },
  chosen: { backgroundColor: colors.primaryContainerLow },
}));
