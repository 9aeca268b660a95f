import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { ZUIRadioButton } from '@/ui/controls/ZUIRadioButton';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
import { arrowKeys } from '@/ui/press/arrowKeys';
import { ZUITouchableRipple } from '@/ui/press/ZUITouchableRipple';
import { bottomSheetTestId as testId } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { labelOf } from './options';
import { type TooltipProps, useFieldTooltip } from './useFieldTooltip';
import { ZUIBaseDropdown } from './ZUIBaseDropdown';
import type { SelectFieldProps } from './ZUISingleSelectDropdown';

export interface SheetSelectProps extends Omit<TooltipProps, 'suppressDefaultTooltip'> {
  /** The field's label unless told. */
  bottomSheetTitle?: string;
}

interface FooterProps {
  /** Stands under the answers, for a way to others. */
  bottomSheetFooter?: (close: () => void) => ReactNode;
}

/** A field that chooses one answer from a sheet. */
export function ZUISingleSelectBottomSheet<Value = string>({
  menuItems,
  value,
  onChange,
  onSelect,
  onBlur,
  bottomSheetTitle,
  bottomSheetFooter,
  showTooltip,
  tooltipTitle,
  tooltipDesc,
  onTooltipClick,
  testID = testId.DROPDOWN,
  ...field
}: SelectFieldProps<Value> & SheetSelectProps & FooterProps) {
  const [isOpen, open, close] = useBooleanState();
  const { renderTooltip, tooltipSheet } = useFieldTooltip({
    showTooltip,
    tooltipTitle,
    tooltipDesc,
    onTooltipClick,
  });
  const choose = (chosen: Value) => {
    onChange?.(chosen);
    onSelect?.(chosen);
    close();
  };
  return (
    <>
      <ZUIBaseDropdown
        {...field}
        testID={testID}
        value={labelOf(menuItems, value)}
        renderTooltip={renderTooltip}
        isExpanded={isOpen}
        onDropDownPress={open}
      />
      <ZUIBottomSheet
        isVisible={isOpen}
        title={bottomSheetTitle || field.label}
        scrollable={false}
        onDismiss={() => {
          close();
          onBlur?.();
        }}
      >
        <ScrollView testID={testId.SCROLL_LIST}>
          <View
            role="radiogroup"
            aria-label={bottomSheetTitle || field.label}
            {...arrowKeys('radio')}
          >
            {menuItems.map((item, index) => (
              <ListItem
                key={index}
                label={item.label}
                isChosen={item.value === value}
                isDisabled={item.disabled}
                onPress={() => choose(item.value)}
              />
            ))}
          </View>
        </ScrollView>
        {bottomSheetFooter?.(close)}
      </ZUIBottomSheet>
      {tooltipSheet}
    </>
  );
}

interface ListItemProps {
  label: string;
  isChosen: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

function ListItem({ label, isChosen, isDisabled, onPress }: ListItemProps) {
  const styles = useStyles();
  return (
    <ZUITouchableRipple
      role="radio"
      aria-label={label}
      aria-checked={isChosen}
      disabled={isDisabled}
      scaleOnPress={false}
      throttleTime={0}
      style={[styles.item, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <ZUIRadioButton value={label} status={isChosen ? 'checked' : 'unchecked'} />
      <ZUITextView variant="Sub2-Semi" color={isDisabled ? 'B04' : 'B01'} style={{ flexShrink: 1 }}>
        {label}
      </ZUITextView>
    </ZUITouchableRipple>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s2,
    marginTop: spacing.s3,
    paddingVertical: spacing.s4,
    paddingHorizontal: spacing.s3,
    borderRadius: radius.m,
    backgroundColor: colors.W01,
    outlineOffset: -2,
  },
  chosen: { backgroundColor: colors.primaryContainerLow },
}));
