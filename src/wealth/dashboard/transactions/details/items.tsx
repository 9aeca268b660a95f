import type { ComponentType } from 'react';

import { formatFigure } from '@/localisation/amounts';
import type { Translations } from '@/localisation/strings';
import type { TransactionItem } from '@/store/portfolio/records';
import { Divider } from '@/ui/surfaces/Divider';
import {
  TransactionStatusEnum,
  TransactionTypeEnum,
} from '@/wealth/dashboard/transactions/constants';
import { writeMoney } from '@/wealth/dashboard/transactions/model';

import { AmountConversionText } from './AmountConversionText';
import { Row } from './Row';
import { testIds } from './testIds';

interface ItemProps extends TransactionItem {
  currency: string | undefined;
  hasDifferentFxRate?: boolean;
  hasOnlyTransaction?: boolean;
  strings: Translations['transaction_details_screen'];
}

/** What draws one transaction of each type. */
export const ITEMS: Partial<Record<string, ComponentType<ItemProps>>> = {
  [TransactionTypeEnum.BUY]: BuySellTransaction,
  [TransactionTypeEnum.SELL]: BuySellTransaction,
  [TransactionTypeEnum.REINVESTED]: BuySellTransaction,
  [TransactionTypeEnum.TRANSFER_IN]: FundsAddedTransaction,
  [TransactionTypeEnum.INTERNAL_TRANSFER_IN]: PortfolioTransferInTransaction,
  [TransactionTypeEnum.INTERNAL_TRANSFER_DIVIDEND_IN]: PortfolioTransferInTransaction,
  [TransactionTypeEnum.TRANSFER_OUT]: AmountRow,
  [TransactionTypeEnum.INTERNAL_TRANSFER_OUT]: AmountRow,
};

function BuySellTransaction({ securityName, units, amount, currency, strings }: ItemProps) {
  const count = formatFigure(units);
  return (
    <>
      <Row
        leftText={securityName}
        rightText={writeMoney(currency, amount)}
        rightTextVariant="Sub3-Semi"
      />
      {count !== '' && (
        <Row
          leftText={`(${count} ${strings.units_text})`}
          leftTextColor="B03"
          leftTextVariant="Caption1-Reg"
        />
      )}
    </>
  );
}

function FundsAddedTransaction(item: ItemProps) {
  if (item.status === TransactionStatusEnum.REQUESTED || !item.newConversionInfo)
    return <AddFundsRequestedTransaction {...item} />;
  return (
    <>
      <AmountRow {...item} />
      {(item.hasDifferentFxRate || item.hasOnlyTransaction) && <RateRow {...item} />}
    </>
  );
}

function AddFundsRequestedTransaction(item: ItemProps) {
  return <AmountRow {...item} newConversionInfo={undefined} testID={testIds.ADD_FUNDS_REQUESTED} />;
}

function PortfolioTransferInTransaction(item: ItemProps) {
  const source = item.remarks?.split(': ')[1];
  return (
    <>
      <Row
        leftText={item.strings.transfer_from_text}
        rightText={source}
        rightTextVariant="Sub3-Semi"
      />
      <Divider marginVertical={12} />
      <AmountRow {...item} />
      <RateRow {...item} />
    </>
  );
}

function AmountRow({
  amount,
  currency,
  newConversionInfo,
  strings,
  testID,
}: ItemProps & { testID?: string }) {
  return (
    <Row
      leftText={strings.amount_text}
      rightText={writeMoney(currency, amount)}
      rightTextVariant="Sub3-Semi"
      renderRightSection={() =>
        newConversionInfo && <AmountConversionText {...newConversionInfo} isBrandRefreshed />
      }
      testID={testID}
    />
  );
}

function RateRow({ newConversionInfo, strings }: ItemProps) {
  if (!newConversionInfo) return null;
  return (
    <Row
      leftText={strings.fx_rate_text}
      leftTextColor="B03"
      renderRightSection={() => (
        <AmountConversionText
          {...newConversionInfo}
          showFxRate
          isBrandRefreshed
          textColor="B03"
          textVariant="Body2-Reg"
        />
      )}
      testID={testIds.FX_RATE_ROW}
    />
  );
}
