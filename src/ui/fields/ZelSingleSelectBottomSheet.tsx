import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZelRadioButton } from '@/ui/controls/ZUIRadioButton';
import { ZelBottomSheet } from '@/ui/modals/ZelBottomSheet';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { arrowKeys } from '@/ui/press/arrowKeys';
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
          <View
            role="radiogroup"
            aria-label={bottomSheetTitle || field.label}
            {...arrowKeys('radio')}
          >
            {menuItems.map((item, index) => {
              const isMarked = item.value === marked;
              const isLast = index === menuItems.length - 1;
              return (
                <AnimatedRipple
                  key={index}
                  role="radio"
                  aria-label={item.label}
                  aria-checked={isMarked}
                  testID={bottomSheetSelectTestIds.RADIO_OPTION + item.label}
                  disabled={item.disabled}
                  scaleOnPress={false}
                  throttleTime={0}
                  style={[styles.option, isMarked && styles.marked]}
                  onPress={() => setMarked(item.value)}
                >
                  <View style={[styles.row, !isMarked && !isLast && styles.line]}>
                    <TextView
                      variant={isMarked ? 'Body-Bolder-Md' : 'Body-Regular-Md'}
                      color={item.disabled ? 'neutralOutline' : 'materialOnSurface'}
                      style={styles.label}
                    >
                      {item.label}
                    </TextView>
                    <ZelRadioButton
                      value={item.label}
                      status={isMarked ? 'checked' : 'unchecked'}
                      disabled={item.disabled}
                    />
                  </View>
                </AnimatedRipple>
              );
            })}
          </View>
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
  option: { paddingHorizontal: spacing.s4, outlineOffset: -2 },
  marked: { backgroundColor: colors.primaryContainerLow },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    paddingVertical: spacing.s2,
    borderBottomWidth: 1,
    borderBottomColor: 'transparent',
  },
  line: { borderBottomColor: colors.materialOutlineVariant },
  label: { flex: 1 },
  button: { marginTop: spacing.s4 },
}));
