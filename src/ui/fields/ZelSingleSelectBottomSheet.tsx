import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { RadioGroup } from '@/ui/controls/RadioGroup';
import { RadioRow } from '@/ui/controls/RadioRow';
import { ZelBottomSheet } from '@/ui/modals/ZelBottomSheet';
import { ZelButton } from '@/ui/press/ZelButton';
import { addPackage } from '@/ui/testIds';
import { TextView } from '@/ui/text/TextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { labelOf } from './options';
import { useFieldTooltip } from './useFieldTooltip';
import { ZelBaseDropdown } from './ZelBaseDropdown';
import type { SheetSelectProps } from './ZUISingleSelectBottomSheet';
import type { SelectFieldProps } from './ZUISingleSelectDropdown';

const bottomSheetSelectTestIds = addPackage({ RADIO_OPTION: 'radio_option_' });

/** The second generation's field with a sheet: a button under the answers confirms the choice. */
export function ZelSingleSelectBottomSheet<Value = string>({
  menuItems,
  value,
  onChange,
  onSelect,
  onBlur,
  bottomSheetTitle,
  showTooltip,
  tooltipTitle,
  tooltipDesc,
  onTooltipClick,
  ...field
}: SelectFieldProps<Value> & SheetSelectProps) {
  const { kit } = useTranslations();
  const styles = useStyles();
  const [isOpen, setOpen] = useState(false);
  const [marked, setMarked] = useState(value);
  const { renderTooltip, tooltipSheet } = useFieldTooltip({
    showTooltip,
    tooltipTitle,
    tooltipDesc,
    onTooltipClick,
  });
  return (
    <>
      <ZelBaseDropdown
        {...field}
        value={labelOf(menuItems, value)}
        renderTooltip={renderTooltip}
        isExpanded={isOpen}
        onDropDownPress={() => {
          setMarked(value);
          setOpen(true);
        }}
      />
      <ZelBottomSheet
        isVisible={isOpen}
        title={bottomSheetTitle || field.label}
        scrollable={false}
        onDismiss={() => {
          setOpen(false);
          onBlur?.();
        }}
      >
        <ScrollView style={styles.list}>
          <RadioGroup aria-label={bottomSheetTitle || field.label}>
            {menuItems.map((item, index) => {
              const isMarked = item.value === marked;
              const isLast = index === menuItems.length - 1;
              return (
                <RadioRow
                  key={index}
                  isMarkLast
                  isSelected={isMarked}
                  testID={bottomSheetSelectTestIds.RADIO_OPTION + item.label}
                  disabled={item.disabled}
                  style={styles.option}
                  onPress={() => setMarked(item.value)}
                >
                  {!isMarked && !isLast && <View style={styles.line} />}
                  <TextView
                    variant={isMarked ? 'Body-Bolder-Md' : 'Body-Regular-Md'}
                    color={item.disabled ? 'neutralOutline' : 'materialOnSurface'}
                    style={styles.label}
                  >
                    {item.label}
                  </TextView>
                </RadioRow>
              );
            })}
          </RadioGroup>
        </ScrollView>
        <ZelButton
          disabled={marked === undefined || !menuItems.some((item) => item.value === marked)}
          containerStyle={styles.button}
          onPress={() => {
            if (marked === undefined) return;
            onChange?.(marked);
            onSelect?.(marked);
            setOpen(false);
          }}
        >
          {kit.select_cta}
        </ZelButton>
      </ZelBottomSheet>
      {tooltipSheet}
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  // The marked row reaches from edge to edge.
  list: { flexGrow: 0, flexShrink: 1, marginHorizontal: -spacing.s4 },
  option: { minHeight: 52, paddingHorizontal: spacing.s4, borderRadius: 0 },
  line: {
    position: 'absolute',
    bottom: 0,
    left: spacing.s4,
    right: spacing.s4,
    height: 1,
    backgroundColor: colors.materialOutlineVariant,
  },
  label: { flex: 1 },
  button: { marginTop: spacing.s4 },
}));
