import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { written } from '@backend/world/core/money';
import type { Movement } from '@backend/world/core/movements';
import { findCustomer } from '@backend/world/customer/customers';
import { send } from '@backend/world/customer/outbox';

/** The mail that the app promises to whoever pays money in or takes it out. */
export function mailArrival(world: World, movement: Movement): void {
  const { owner, to, amount, currency, method = '' } = movement;
  const customer = findCustomer(world, owner);
  if (!customer) return;
  const money = `${currency} ${written(amount)}`;
  const text =
    to === 'outside'
      ? say(customer, `We’ve sent ${money} to ${method}.`, `我們已將 ${money} 匯至 ${method}。`)
      : say(customer, `Your deposit of ${money} is complete.`, `你的 ${money} 存款已完成。`);
  send(world, { channel: 'EMAIL', to: customer.email, text });
}
