import { Keyboard, View } from 'react-native';

import { CaretDown } from '@/forms-charts/icons/CaretDown';
import { ic_edit } from '@/forms-charts/icons/ic_edit';
import { useTranslations } from '@/localisation/context';
import { useDelay } from '@/ui/hooks/useDelay';
import { AnimatedRipple } from '@/ui/press/AnimatedRipple';
import { ZUIIcon } from '@/ui/surfaces/ZUIIcon';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { KEYBOARD_TIME } from './SubmitButton';
import { transferFormTestIDs as testIds } from './testIds';
import { TransferField } from './TransferField';

interface TransferEnd {
  name?: string;
  /** What kind of portfolio it is. */
  label?: string;
}

interface WithdrawDetailsProps {
  from: Required<Pick<TransferEnd, 'name'>> & TransferEnd;
  to: TransferEnd;
  /** The destination is given. */
  isTradeTransfer: boolean;
  /** The destination is named instead of chosen. */
  isNewPortfolio: boolean;
  onChoose: () => void;
}

/** Where the money comes from, and where it goes. */
export function WithdrawDetails({
  from,
  to,
  isTradeTransfer,
  isNewPortfolio,
  onChoose,
}: WithdrawDetailsProps) {
  const styles = useStyles();
  const texts = useTranslations().internal_transfer_screen.transfer_fund_form;
  const after = useDelay();
  const choose = () => {
    Keyboard.dismiss();
    after(KEYBOARD_TIME, onChoose);
  };
  return (
    <>
      <TransferField label={texts.from_text} title={from.name} caption={from.label} />
      {isTradeTransfer ? (
        <TransferField
          label={texts.transfer_to_text}
          title={texts.ovra_trade_portfolio_text}
          testID={testIds.TRADE_TRANSFER_FIELD}
        />
      ) : (
        <View style={styles.field}>
          <ZUITextView variant="Label6-WideReg" color="B04">
            {texts.transfer_to_text}
          </ZUITextView>
          <AnimatedRipple
            role="button"
            aria-label={undefined}
            scaleOnPress={false}
            style={styles.box}
            onPress={choose}
          >
            <View style={styles.texts}>
              <ZUITextView
                variant={to.name ? 'Sub3-Semi' : 'Body2-Reg'}
                color={to.name ? 'B01' : 'B03'}
                testID={testIds.CHOOSE_PORTFOLIO_CTA}
              >
                {to.name || texts.select_portfolio_text}
              </ZUITextView>
              {Boolean(to.name && to.label) && (
                <ZUITextView variant="Caption1-Reg" color="B03">
                  {to.label}
                </ZUITextView>
              )}
            </View>
            <ZUIIcon source={isNewPortfolio ? ic_edit : CaretDown} size={20} color="B07" />
          </AnimatedRipple>
        </View>
      )}
    </>
  );
}

const useStyles = makeStyles(({ colors, spacing }) => ({
  field: { gap: spacing.s1 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.s3,
    minHeight: 64,
    paddingHorizontal: spacing.s4,
    paddingVertical: spacing.s3,
    borderWidth: 1,
    borderColor: colors.B05,
    borderRadius: 4,
    backgroundColor: colors.W02,
  },
  texts: { flex: 1 },
}));
