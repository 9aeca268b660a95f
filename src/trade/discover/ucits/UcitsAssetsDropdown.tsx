import { useState } from 'react';
import { ScrollView } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { useActTranslations } from '@/localisation/context';
import type { UcitsFund } from '@/store/trade-account/slice';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { UcitsAssetsList } from './UcitsAssetsList';
import { UcitsColumnLabels } from './UcitsColumnLabels';

export const testIDs = addPackage({
  CONTAINER: 'dropdown_container',
  LIST_BOTTOM_SHEET: 'list_bottom_sheet',
  TICKER_TEXT: 'ticker_text',
});

export interface UcitsAssetsDropdownProps {
  selectedTicker: UcitsFund;
  onSelection?: (fund: UcitsFund) => void;
  onDropDownPress?: () => void;
  testID?: string;
}

export function UcitsAssetsDropdown({
  selectedTicker: { ticker },
  onSelection,
  onDropDownPress,
  testID = testIDs.CONTAINER,
}: UcitsAssetsDropdownProps) {
  const styles = useStyles();
  const { title } = useActTranslations().ucits_selection_modal;
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setOpen(true);
    onDropDownPress?.();
  };
  const choose = (fund: UcitsFund) => {
    setOpen(false);
    onSelection?.(fund);
  };
  return (
    <>
      <AnimatedRipple
        role="button"
        aria-label={`${title}, ${ticker}`}
        aria-expanded={isOpen}
        hitSlop={6}
        testID={testID}
        style={styles.field}
        onPress={open}
      >
        <ZUITextView variant="Sub3-Semi" testID={testIDs.TICKER_TEXT}>
          {ticker}
        </ZUITextView>
        <ZUIIcon source={CaretDown} size={12} color="B07" />
      </AnimatedRipple>
      <ZUIBottomSheetModal
        isVisible={isOpen}
        title={title}
        testID={testIDs.LIST_BOTTOM_SHEET}
        onDismiss={() => setOpen(false)}
      >
        <UcitsColumnLabels />
        <ScrollView>
          <UcitsAssetsList onEtfPress={choose} />
        </ScrollView>
      </ZUIBottomSheetModal>
    </>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.s1,
    minHeight: 32,
    maxWidth: 104,
    paddingHorizontal: spacing.s2,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: radius.s,
  },
}));
