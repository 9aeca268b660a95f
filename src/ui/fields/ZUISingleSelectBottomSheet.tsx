import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { useBooleanState } from '@/ui/hooks/useBooleanState';
import { ZUIBottomSheet } from '@/ui/modals/ZUIBottomSheet';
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
          <RadioGroup aria-label={bottomSheetTitle || field.label}>
            {menuItems.map((item, index) => (
              <ListItem
                key={index}
                label={item.label}
                isChosen={item.value === value}
                isDisabled={item.disabled}
                onPress={() => choose(item.value)}
              />
            ))}
          </RadioGroup>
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
    <RadioRow
      isSelected={isChosen}
      disabled={isDisabled}
      style={[styles.item, !isChosen && styles.open]}
      onPress={onPress}
    >
      <ZUITextView variant="Sub2-Semi" color={isDisabled ? 'B04' : 'B01'} style={{ flexShrink: 1 }}>
        {label}
      </ZUITextView>
    </RadioRow>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  item: {
    gap: spacing.s2,
    marginTop: spacing.s3,
    paddingVertical: spacing.s4,
    borderRadius: radius.m,
  },
  open: { backgroundColor: colors.W01 },
}));
