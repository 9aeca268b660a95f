import { View } from 'react-native';

import { useAppNavigation } from '@/app/navigation/useAppNavigation';
import { Routes } from '@/constants/routes';
import { formatAmountValue, getCurrencySymbol } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate, Interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getFutureValueDataAndCurrency } from '@/store/portfolio/selectors';
import { ZUITextButton } from '@/ui/press/ZUITextButton';
import { ZUITextView } from '@/ui/text/ZUITextView';
import { makeStyles } from '@/ui/theme/useTheme';

import { testIds } from './testIds';

/** What the portfolio may come to when the money stays. Not every portfolio has a forecast. */
export function StayInvested({ portfolioId }: { portfolioId: number }) {
  const styles = useStyles();
  const { navigate } = useAppNavigation();
  const { managed_withdrawal: texts, preWithdrawalFunds, portfolio } = useTranslations();
  const { futureValueData, currency } = useAppSelector((state) =>
    getFutureValueDataAndCurrency(state, portfolioId),
  );
  if (!futureValueData) return null;
  const { projectedAmount, years, monthlyDeposit } = futureValueData;
  const format = (amount: number) => getCurrencySymbol(currency) + formatAmountValue(amount);
  const openForecast = () => navigate(Routes.FUTURE_VALUE, { portfolioId });
  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <ZUITextView variant="Body2-Reg">
          <Interpolate
            str={texts.forecast_text}
            values={{
              amount: format(projectedAmount),
              years,
              deposits: monthlyDeposit
                ? interpolate(texts.deposits_text, { amount: format(monthlyDeposit) })
                : '',
            }}
            components={{ b: <ZUITextView variant="Sub3-Semi" /> }}
          />
        </ZUITextView>
        <ZUITextButton
          testID={testIds.KNOW_MORE_CTA}
          textVariant="Caption1-Semi"
          upperCase={false}
          containerStyle={styles.link}
          onPress={openForecast}
        >
          {portfolio.viewForecast}
        </ZUITextButton>
      </View>
      <ZUITextView testID={testIds.DISCLAIMER_TEXT} variant="Caption2-Reg" color="B03">
        {preWithdrawalFunds.disclaimerText}
      </ZUITextView>
    </View>
  );
}

const useStyles = makeStyles(({ colors, radius, spacing }) => ({
  section: { gap: spacing.s3 },
  card: {
    gap: spacing.s3,
    padding: spacing.s4,
    borderRadius: radius.m,
    backgroundColor: colors.B06,
  },
  link: { alignSelf: 'flex-start' },
}));
