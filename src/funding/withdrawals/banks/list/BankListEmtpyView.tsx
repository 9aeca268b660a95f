/*
 * Fills the bank list's place when there are no accounts, with a drawing, a heading and an
 * explanation. The add button only reports the press, so the list decides which kind of account is
 * added and how.
 */
import { View } from 'react-native';

import { Plus } from '@/forms-charts/icons/Plus';
import { BankDrawing } from '@/funding/withdrawals/banks/BankDrawing';
import { useTranslations } from '@/localisation/context';
import { useProductAndCountry } from '@/store/products/useProductAndCountry';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { addPackage } from '@/ui/testIds';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

const testIds = addPackage({ ADD_BANK_CTA: 'add_bank_cta' });

/** In Hong Kong an account is added with its first withdrawal. */
export function BankListEmtpyView({
  onAddBankAccountPress,
}: {
  /**
   * Not called in Hong Kong, where the button isn't drawn.
   */
  onAddBankAccountPress: () => void;
}) {
  const styles = useStyles();
  // Decides on the button alone; the title and description are shown in each country.
  const { isHK } = useProductAndCountry();
  const texts = useTranslations().brand_refresh.bank_details_screen.empty_view;
  return (
    <View style={styles.column}>
      <BankDrawing width={146} height={160} />
      <ZUITextView role="heading" variant="Price4-Reg" style={styles.centred}>
        {texts.title}
      </ZUITextView>
      <ZUITextView color="B03" style={styles.centred}>
        {texts.description}
      </ZUITextView>
      {!isHK && (
        <ZUITextButton
          upperCase
          icon={Plus}
          hitSlop={12}
          testID={testIds.ADD_BANK_CTA}
          containerStyle={styles.button}
          onPress={onAddBankAccountPress}
        >
          {texts.add_bank_cta}
        </ZUITextButton>
      )}
    </View>
  );
}

/**
 * The large top padding overrides the general one on that side only, which sets the drawing lower
 * on the page.
 */
const useStyles = makeStyles(({ spacing }) => ({
  column: { alignItems: 'center', gap: spacing.s2, padding: spacing.s6, paddingTop: spacing.s16 },
  centred: { textAlign: 'center' },
  button: { marginTop: spacing.s4 },
}));
