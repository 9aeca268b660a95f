/*
 * Draws a bottom sheet with a heading, a small mock-up of a bank's warning and a paragraph that
 * names the bank. The component keeps no state: the caller owns the visibility, and both props
 * pass straight through to the sheet. The BSB code and the bank's name come from the constant
 * AU_ACCOUNT rather than from the customer's deposit details, so the sheet needs nothing from the
 * store.
 */
import { View } from 'react-native';

import { WarningTriangle } from '@/forms-charts/icons/WarningTriangle';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { AU_ACCOUNT } from '@/localisation/region/firm';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({
  TITLE_TEXT: 'title_text',
  BSB_IMAGE: 'bsb_image',
  DESCRIPTION_TEXT: 'description_text',
});

/**
 * These props are spread whole onto ZUIBottomSheetModal, so their names must stay the ones it
 * takes.
 */
interface AusBankTransferWarningModalProps {
  isVisible: boolean;
  onDismiss: () => void;
}

/** Why a bank may warn of an account that it hasn't paid into before. */
export function AusBankTransferWarningModal(sheet: AusBankTransferWarningModalProps) {
  const styles = useStyles();
  const { add_funds_screen: texts, forms } = useTranslations();
  // The strip with the triangle is only a picture: aria-hidden keeps it from screen readers, so
  // anything a customer must learn belongs in the texts around it.
  return (
    <ZUIBottomSheetModal {...sheet} title={texts.aus_bank_disclaimer_title_text}>
      <View style={styles.content}>
        <ZUITextView upperCase variant="Label3-Wide" color="B03" testID={testIds.TITLE_TEXT}>
          {texts.aus_bank_disclaimer_subtitle_text}
        </ZUITextView>
        <View aria-hidden testID={testIds.BSB_IMAGE} style={styles.picture}>
          <ZUIIcon source={WarningTriangle} size={18} color="G04" />
          <ZUITextView variant="Caption1-Reg" color="B01">
            {`${forms.labels.add_funds.bsb_code_text} ${AU_ACCOUNT.BSB_CODE}  ·  •••• •••••`}
          </ZUITextView>
        </View>
        <ZUITextView variant="Body2-Reg" color="B01" testID={testIds.DESCRIPTION_TEXT}>
          {interpolate(texts.aus_bank_disclaimer_description_text, { bank: AU_ACCOUNT.BANK_NAME })}
        </ZUITextView>
      </View>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  content: { gap: spacing.s4, paddingTop: spacing.s4 },
  picture: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.s2,
    borderRadius: radius.m,
    backgroundColor: colors.G03,
  },
}));
