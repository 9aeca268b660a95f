import { View } from 'react-native';

import { TradeSuccessDrawing } from '@/assets/vectors/TradeSuccessDrawing';
import { MaturityOptionsEnum } from '@/constants/portfolios';
import { useTranslations } from '@/localisation/context';
import { Interpolate } from '@/localisation/interpolate';
import { ZUIBottomSheetModal } from '@/ui/modals/ZUIBottomSheetModal';
import { ZUIButton } from '@/ui/press/ZUIButton';
import type { SheetProps } from '@/ui/sheets/SelectionSheet';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';
import type { TermProps } from '@/wealth/guaranteed-cash/guaranteed/term';

const testIds = addPackage({
  DESCRIPTION_TEXT: 'maturity_popup_description_text',
  BUTTON: 'maturity_popup_button',
  CLOSE_BTN: 'maturity_popup_close_btn',
});

const { REINVEST, PAYOUT_TO_WALLET, WITHDRAW } = MaturityOptionsEnum;

interface GuaranteedMaturityPopupProps extends SheetProps, TermProps {
  handleAddDetails: (option: string) => void;
}

/** Tells that a term has ended, and leads to what its instruction still needs. */
export function GuaranteedMaturityPopup({
  portfolio: { name, guaranteedPortfolioDetails: details },
  handleAddDetails,
  ...sheet
}: GuaranteedMaturityPopupProps) {
  const styles = useStyles();
  const { general, on_maturity_popup: texts } = useTranslations();
  const { maturityOption } = details.maturityOptionInfo;
  const ctas: Partial<Record<string, string>> = {
    [REINVEST]: general.okay_cta,
    [PAYOUT_TO_WALLET]: texts.idle_funds_popup.view_cta,
    [WITHDRAW]: texts.add_details_cta,
  };
  // It only opens where the money has stayed, also if it was to leave: what it was to go to may be locked in by now.
  const description =
    maturityOption === REINVEST ? texts.reinvest_description_text : texts.idle_funds_text;
  return (
    <ZUIBottomSheetModal {...sheet} title={texts.caption} closeBtnTestID={testIds.CLOSE_BTN}>
      <View style={styles.picture}>
        <TradeSuccessDrawing width={160} />
      </View>
      <ZUITextView variant="Body2-Reg" style={styles.text} testID={testIds.DESCRIPTION_TEXT}>
        <Interpolate
          str={description}
          values={{ name, returnRate: details.returnRate }}
          components={{ highlight: <ZUITextView variant="Sub3-Semi" /> }}
        />
      </ZUITextView>
      <ZUIButton uppercase testID={testIds.BUTTON} onPress={() => handleAddDetails(maturityOption)}>
        {ctas[maturityOption] ?? texts.select_portfolio_cta}
      </ZUIButton>
    </ZUIBottomSheetModal>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  picture: { alignItems: 'center' },
  text: { marginTop: spacing.s4, marginBottom: spacing.s6, textAlign: 'center' },
}));
