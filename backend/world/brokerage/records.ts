import Big from 'big.js';

import { ParsedOrderTypeEnum } from '@/constants/money';
import { DERIVATIVE } from '@/constants/trade';
import type { Holding, Order as OrderRecord } from '@/store/trade-account/slice';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { toCents, total } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';
import { quoteOf } from '@backend/world/market/quotes';
import { securityMeta } from '@backend/world/market/records';

import { accountOf, type BrokerageAccount } from './accounts';
import { assetOf } from './assets';
import { stateOf } from './contracts';
import { endTexts } from './endTexts';
import {
  currencyOfOrder,
  filledMoney,
  filledUnits,
  isOpenOrder,
  isTrade,
  nameOf,
  type Order,
} from './orders';
import { isRestricted } from './placing';
import type { Position } from './positions';
import { sellableUnits } from './reserve';

/** A security or contract that an account holds, as every list shows it. */
export function holdingRecord(
  world: World,
  account: BrokerageAccount,
  { asset, units, cost, before, today }: Position,
): Holding {
  const { id, name, ticker, country, currency, assetClass, multiplier, contract, security } = asset;
  const { price, time, lastClose } = quoteOf(world, id);
  const value = (count: Big, at: number) => toCents(count.times(at).times(multiplier)).toNumber();
  const { caAnnouncement } = securityMeta(world, security, { isCarPassed: true });
  return {
    name,
    ticker,
    country,
    currency,
    assetClass,
    units: units.toNumber(),
    sellableUnits: sellableUnits(world, account, id).toNumber(),
    unitsTillYesterday: before.units.toNumber(),
    addedToday: today.added.round(2).toNumber(),
    soldToday: today.sold.round(2).toNumber(),
    // What is left of it after a sale isn't whole cents, and gets converted.
    cost: cost.round(8).toNumber(),
    currentPrice: price,
    currentVal: value(units, price),
    lastClosingPrice: lastClose,
    lastClosingCost: before.cost.round(2).toNumber(),
    lastClosingValue: value(before.units, lastClose),
    latestTickPriceTimestampInMillis: time,
    fractionable: asset.lot < 1,
    ...(caAnnouncement && !contract && { caAnnouncement }),
    ...(contract && {
      optionSecurityMeta: {
        underlyingTicker: contract.underlying.ticker,
        type: contract.type,
        strikePrice: contract.strike,
        expirationDate: contract.expirationDate,
        multiplier: String(multiplier),
        state: stateOf(world, account, asset),
      },
    }),
  };
}

/** The type as the order form names it. */
function formType({ type, value }: Order): string {
  if (type !== 'MARKET') return type;
  return value ? ParsedOrderTypeEnum.MARKET_VALUE : ParsedOrderTypeEnum.MARKET_SHARE;
}

const instant = (time: number | undefined) =>
  time === undefined ? undefined : new Date(time).toISOString();

function messagesOf(world: World, customer: Customer, order: Order): OrderRecord['statusMessages'] {
  const { status, message, executesAt } = order;
  const end = endTexts(customer, order);
  if (end) return [{ type: 'INFO', messageTitle: end.title, message: end.text, messageParams: {} }];
  const time = instant(executesAt);
  const account = accountOf(world, customer);
  if (isOpenOrder(order) && isTrade(order) && isRestricted(world, account, order))
    return [
      {
        type: 'INFO',
        messageTitle: say(customer, 'Trading is restricted', '交易受限制'),
        message: say(
          customer,
          `${nameOf(order)} can’t be traded like this at the moment. Your order waits until it can, and you may cancel it.`,
          `${nameOf(order)} 暫時限制買賣。你的訂單會待限制解除後處理，你亦可取消訂單。`,
        ),
        messageParams: {},
      },
    ];
  const isWaiting = status === 'SCHEDULED' || status === 'SUBMITTED';
  if (message)
    return [{ type: 'ERROR', messageTitle: 'Order not filled', message, messageParams: {} }];
  if (!isWaiting || !time) return [];
  return [
    {
      type: 'INFO',
      messageTitle: 'Waiting for the market',
      message: 'Your order will be filled on {{date}}.',
      messageParams: { date: time },
    },
  ];
}

export function orderRecord(world: World, customer: Customer, order: Order): OrderRecord {
  const { id, status, side, basket, parts, fills } = order;
  const asset = assetOf(parts[0]?.asset ?? '');
  const units = filledUnits(order);
  const money = filledMoney(order);
  const isFilled = fills.length > 0;
  const others = fills.flatMap(({ fees }) => Object.entries(fees.others));
  return {
    id,
    status,
    side,
    ticker: { symbol: basket?.identifier ?? asset.ticker, country: asset.country },
    orderDisplayName: nameOf(order),
    assetClass: asset.assetClass,
    groupingType: basket ? 'BASKET' : 'INDIVIDUAL',
    orderType: formType(order),
    units: order.units?.toString(),
    value: order.value?.toString(),
    price: order.price?.toString(),
    ...(isFilled && {
      executedPrice: basket
        ? undefined
        : money
            .div(units.eq(0) ? 1 : units)
            .div(asset.multiplier)
            .round(4)
            .toString(),
      executedValue: money.toFixed(2),
      unitsAllocated: units.toString(),
    }),
    currency: currencyOfOrder(order),
    timeInForce: order.timeInForce,
    orderPlacedAt: new Date(order.placedAt).toISOString(),
    scheduledAt: instant(order.scheduledAt),
    tentativeExecutionDateTime: instant(order.executesAt),
    expiryDateTime: instant(order.expiresAt),
    executedAt: instant(fills.at(-1)?.time),
    platformFees: total(fills.map(({ fees }) => fees.platform)).toFixed(2),
    thirdPartyFeeDetail: Object.fromEntries(
      others.map(([key, { displayText, feeDetail }]) => [
        key,
        {
          displayText,
          feeDetail,
          feeCharged: total(
            others.filter(([name]) => name === key).map(([, { amount }]) => amount),
          ).toFixed(2),
        },
      ]),
    ),
    ...(asset.assetClass === DERIVATIVE && {
      optionSecurityOrderMeta: { underlyingTicker: asset.security.ticker },
    }),
    statusMessages: messagesOf(world, customer, order),
  };
}
