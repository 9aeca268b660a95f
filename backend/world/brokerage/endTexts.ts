/*
 * Chooses the title and text a customer gets about how an order ended, in English and Chinese.
 * Expired orders come first, then trades and orders without fills drop out with undefined. What
 * remains is told apart by its first part's asset and by the order's status.
 */
import { say } from '@backend/fixtures/reference/say';
import { written } from '@backend/world/core/money';
import type { Customer } from '@backend/world/customer/customers';

import { assetOf } from './assets';
import { currencyOfOrder, filledMoney, filledUnits, isTrade, nameOf, type Order } from './orders';

interface EndTexts {
  title: string;
  text: string;
}

function expiryTexts(customer: Customer, order: Order): EndTexts {
  const name = nameOf(order);
  return {
    title: say(customer, 'Order expired', '訂單已到期'),
    text:
      order.fills.length > 0
        ? say(
            customer,
            `Only a part of your order for ${name} was filled in time.`,
            `你的 ${name} 訂單在有效期內只有部分成交。`,
          )
        : say(
            customer,
            `Your order for ${name} wasn’t filled in time.`,
            `你的 ${name} 訂單在有效期內未能成交。`,
          ),
  };
}

/** What an order tells of its time that was over, or of contracts that were exercised, assigned or paid out. */
export function endTexts(customer: Customer, order: Order): EndTexts | undefined {
  // Has to precede the next check, which would drop an expired trade or one that never got a fill.
  if (order.hasExpired) return expiryTexts(customer, order);
  if (isTrade(order) || order.fills.length === 0) return undefined;
  const { name, contract, multiplier } = assetOf(order.parts[0]?.asset ?? '');
  const money = `${currencyOfOrder(order)} ${written(filledMoney(order))}`;
  // Contracts count as the shares behind them: 2 contracts with a multiplier of 100 read as "200".
  const shares = filledUnits(order).times(multiplier).toNumber().toLocaleString('en');
  // Here the order moved the shares themselves, so its own side says whether they were bought or
  // sold.
  if (!contract) {
    const [done, chinese] = order.side === 'BUY' ? ['bought', '買入'] : ['sold', '賣出'];
    return {
      title: say(customer, 'Option assigned', '期權已被指派'),
      text: say(
        customer,
        `An option that you sold was exercised: you have ${done} ${shares} shares of ${name} for ${money}.`,
        `你賣出的期權已被行使：你已以 ${money} ${chinese} ${shares} 股 ${name}。`,
      ),
    };
  }
  if (order.status === 'EXERCISED') {
    // The contract's type decides, not the order's side: a call buys the shares, a put sells them.
    const [done, chinese] = contract.type === 'CALL' ? ['bought', '買入'] : ['sold', '賣出'];
    return {
      title: say(customer, 'Option exercised', '期權已行使'),
      text: say(
        customer,
        `You have exercised ${name} and ${done} ${shares} shares for ${money}.`,
        `你已行使 ${name}，以 ${money} ${chinese} ${shares} 股。`,
      ),
    };
  }
  // Any other contract order with fills ends here, told as money received or paid.
  const [paid, chinese] = order.side === 'SELL' ? ['received', '收到'] : ['paid', '支付'];
  return {
    title: say(customer, 'Option expired', '期權已到期'),
    text: say(
      customer,
      `${name} has expired. You have ${paid} ${money} for it.`,
      `${name} 已到期，你已${chinese} ${money}。`,
    ),
  };
}
