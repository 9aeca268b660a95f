import type { ComponentProps } from 'react';
import { View } from 'react-native';

import { PortfolioTitle } from '@/funding/recurring/transfer-plan/PortfolioTitle';
import { singlePortfolioAmountFieldTestIDs as testIDs } from '@/funding/recurring/transfer-plan/testIds';
import { usePageStyles } from '@/funding/recurring/transfer-plan/usePageStyles';
import { useTranslations } from '@/localisation/context';
import { TextView } from '@/ui/text/TextView';

import { TotalAmountField } from './TotalAmountField';

type Props = ComponentProps<typeof TotalAmountField> & { portfolioId: number };

/** With one portfolio there is nothing to divide. */
export function SinglePortfolioAmountField({ portfolioId, ...field }: Props) {
  const page = usePageStyles();
  const texts = useTranslations().transfer_plan_form;
  return (
    <View style={page.card} testID={testIDs.CONTAINER}>
      <PortfolioTitle portfolioId={portfolioId} />
      <TotalAmountField {...field} testID={testIDs.TOTAL_AMOUNT_FIELD} />
      <TextView variant="Body-Regular-Sm" color="materialOnSurfaceVariant">
        {texts.more_portfolios_text}
      </TextView>
    </View>
  );
}
