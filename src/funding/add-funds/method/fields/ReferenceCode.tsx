/*
 * Shows the reference code with a copy button, a text on it below, and a bottom sheet that
 * explains where to enter it. The tooltip button of the PaymentInputField opens the sheet, and
 * dismissing the sheet closes it again through the same state.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { useTranslations } from '@/localisation/context';
import { ZelBottomSheet } from '@/ui/modals/ZelBottomSheet';
import { addPackage } from '@/ui/testIds';
import { makeStyles } from '@/ui/theme/useTheme';

import { BoldedText } from './BoldedText';
import { PaymentInputField } from './PaymentInputField';
import { RefGuide } from './RefGuide';

const referenceCodeTestIDs = addPackage({
  REFERENCE_CODE_BOTTOM_SHEET: 'reference_code_bottom_sheet',
});

interface ReferenceCodeProps {
  refCode: string;
  /**
   * Called with the fixed key 'refCode', the translated label and the code itself.
   */
  handleCopy: (key: string, label: string, value: string) => void;
}

/** What tells us where a transfer belongs. */
export function ReferenceCode({ refCode, handleCopy }: ReferenceCodeProps) {
  const styles = useStyles();
  const { brand_refresh, add_fund_method_screen } = useTranslations();
  const { reference_code_label_text: label, reference_card_popup } = brand_refresh.add_funds_method;
  // One text serves as the accessible name of the tooltip button and as the title of the sheet, so
  // the two agree.
  const title = reference_card_popup.where_to_add_title;
  const [isGuideOpen, setGuideOpen] = useState(false);
  // RefGuide is left without its heading here, since the sheet has a title already.
  return (
    <View style={styles.box}>
      <PaymentInputField
        label={label}
        value={refCode}
        tooltip={{ label: title, onPress: () => setGuideOpen(true) }}
        onCopy={() => handleCopy('refCode', label, refCode)}
      />
      <BoldedText text={add_fund_method_screen.banner_message_text} />
      <ZelBottomSheet
        isVisible={isGuideOpen}
        title={title}
        testID={referenceCodeTestIDs.REFERENCE_CODE_BOTTOM_SHEET}
        onDismiss={() => setGuideOpen(false)}
      >
        <RefGuide />
      </ZelBottomSheet>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  box: {
    paddingHorizontal: spacing.s4,
    paddingBottom: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.primaryContainerLow,
  },
}));
