import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { COUNTRIES } from '@/constants/countries';
import { Routes } from '@/constants/routes';
import type { AddFundsParams } from '@/funding/add-funds/params';
import { useLocale, useTranslations } from '@/localisation/context';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { makeStyles } from '@/ui/theme/useTheme';

/** From a portfolio's choice of methods to the page that has them all, and takes a promo code. */
export function InstructionsLink({ params }: { params: AddFundsParams }) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { appCountry } = useLocale();
  const texts = useTranslations().funding_instructions.options;
  if (appCountry !== COUNTRIES.SG) return null;

  const { portfolioId, portfolioType, isAIflow, amount, previousScreen, sourceScreen } = params;
  const open = () =>
    navigate(Routes.ADD_FUNDS_INSTRUCTIONS, {
      portfolioId,
      portfolioType,
      isAIflow,
      amount,
      previousScreen,
      sourceScreen,
    });
  return (
    <ZUITextButton size="small" upperCase={false} containerStyle={styles.link} onPress={open}>
      {texts.open_cta}
    </ZUITextButton>
  );
}

const useStyles = makeStyles(({ spacing }) => ({
  link: { alignSelf: 'center', marginVertical: spacing.s3 },
}));
