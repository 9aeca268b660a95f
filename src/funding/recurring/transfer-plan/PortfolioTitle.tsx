import { StyleSheet, View } from 'react-native';

import { getPortfolioLabel } from '@/app/init/store/selectors';
import { renderPercentage } from '@/localisation/amounts';
import { useTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';
import { useAppSelector } from '@/store/hooks';
import { getPortfolios } from '@/store/portfolio/selectors';
import { TextView } from '@/ui/text/TextView';

import { transferDetailsCardTestIDs as testIDs } from './testIds';

/** Kind and name of a portfolio in a plan; for a guaranteed one also its rate and term. */
export function PortfolioTitle({ portfolioId }: { portfolioId: number }) {
  const texts = useTranslations().transfer_plan_form;
  const portfolio = useAppSelector(getPortfolios).find(({ id }) => id === portfolioId);
  const label = useAppSelector((state) => getPortfolioLabel(state, portfolioId, true));
  const terms = portfolio?.guaranteedPortfolioDetails;
  const caption = { variant: 'Body-Regular-Sm', color: 'materialOnSurfaceVariant' } as const;
  return (
    <View>
      {label !== portfolio?.name && (
        <TextView {...caption} testID={testIDs.PORTFOLIO_LABEL}>
          {label}
        </TextView>
      )}
      <TextView variant="Body-Bolder-Md" testID={testIDs.PORTFOLIO_NAME}>
        {portfolio?.name ?? texts.unnamed_portfolio_text}
      </TextView>
      {terms && (
        <View style={styles.terms}>
          <TextView {...caption} testID={testIDs.PORTFOLIO_RETURN_RATE}>
            {interpolate(texts.return_rate_text, { rate: renderPercentage(terms.returnRate) })}
          </TextView>
          <TextView {...caption} testID={testIDs.PORTFOLIO_MATURITY_PERIOD}>
            {terms.tenure}
          </TextView>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  terms: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
});
