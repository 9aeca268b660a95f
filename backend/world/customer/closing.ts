import { REGIONS } from '@/constants/regions';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { accountOf, cashOf } from '@backend/world/brokerage/accounts';
import { payInterestOwed } from '@backend/world/brokerage/interest';
import { isOpenOrder, ordersOf } from '@backend/world/brokerage/orders';
import { cancelOrder } from '@backend/world/brokerage/placing';
import { heldPositions } from '@backend/world/brokerage/positions';
import { recurringOf } from '@backend/world/brokerage/recurring';
import { CLOSING_DAYS } from '@backend/world/core/durations';
import { isOver, movementsOf } from '@backend/world/core/movements';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { banksOf } from '@backend/world/funding/banks';
import { instructionsOf, removeInstruction } from '@backend/world/funding/instructions';
import { mailArrival } from '@backend/world/funding/mails';
import { removeMandates } from '@backend/world/funding/mandates';
import { isTransferAwaited } from '@backend/world/funding/plans';
import { isHeld, reservedOf } from '@backend/world/funding/transit';
import { portfoliosOf } from '@backend/world/managed/portfolios';
import { isLocked, termOf } from '@backend/world/managed/term';
import { dayInWords } from '@backend/world/managed/termWords';
import { navOf } from '@backend/world/managed/trading';
import { DAY, dayIn, isWorkingDay } from '@backend/world/market/hours';

import type { Customer } from './customers';
import { forgetDevices } from './devices';
import { send } from './outbox';
import { endAllTokens } from './tokens';

const brokerageOf = (world: World, customer: Customer) =>
  customer.brokeragePortfolioId ? accountOf(world, customer) : undefined;

function isBrokerageEmpty(world: World, customer: Customer): boolean {
  const account = brokerageOf(world, customer);
  if (!account) return true;
  // Less than a cent can't be paid out.
  const hasCash = Object.values(cashOf(world, account)).some((amount) => amount.gte(0.01));
  return !hasCash && heldPositions(world, account).length === 0;
}

/** All that keeps the customer's account open, and what to do about it; nothing once it is empty and rests. */
export function whatKeepsOpen(world: World, customer: Customer): string | undefined {
  const reasons: string[] = [];
  const tell = (english: string, chinese: string) => reasons.push(say(customer, english, chinese));

  const filled = portfoliosOf(world, customer).filter((one) => navOf(world, one).gt(0));
  const locked = filled.filter((one) => isLocked(world, one));
  const free = filled.filter((one) => !locked.includes(one));
  for (const portfolio of locked) {
    const end = dayInWords(customer, termOf(world, portfolio)?.maturesOn ?? 0);
    tell(
      `“${portfolio.name}” is locked in until ${end}. You can close your account once its money has been paid out.`,
      `「${portfolio.name}」的鎖定期至 ${end}。資金轉出後，你便可結束賬戶。`,
    );
  }
  const left = free.filter((one) => reservedOf(world, one).lt(navOf(world, one)));
  if (left.some(({ isWithdrawalBlocked }) => !isWithdrawalBlocked))
    tell(
      'There is still money in your portfolios. Please withdraw it.',
      '你的投資組合內仍有資金，請先提取。',
    );
  for (const { name } of left.filter(({ isWithdrawalBlocked }) => isWithdrawalBlocked))
    tell(
      `Withdrawals from “${name}” are blocked at the moment. Please contact us to close your account.`,
      `「${name}」暫時無法提款。如要結束賬戶，請聯絡我們。`,
    );
  if (!isBrokerageEmpty(world, customer))
    tell(
      'Your brokerage account isn’t empty. Please sell what you hold and withdraw your cash.',
      '你的證券賬戶內仍有資產，請先賣出持倉並提取現金。',
    );
  if (instructionsOf(world, customer.id).some(({ isPaused }) => !isPaused))
    tell('You still have auto-investments. Please delete them.', '你仍有自動投資，請先刪除。');
  if (recurringOf(world, customer.brokeragePortfolioId ?? '').length > 0)
    tell('You still have recurring buys. Please delete them.', '你仍有定期買入，請先刪除。');
  const underWay = movementsOf(world, customer.id).filter((one) => !isOver(one));
  const held = underWay.filter((one) => isHeld(world, one));
  if (held.length > 0)
    tell(
      'Money that you’ve sent us is waiting for your documents. Please send them, or contact us to get it back.',
      '你存入的款項正待你提交文件。請提交文件，或聯絡我們以取回款項。',
    );
  const isMoving =
    free.length > left.length ||
    isTransferAwaited(world, customer) ||
    underWay.length > held.length;
  if (isMoving)
    tell(
      'Money is still on its way. Please wait until it has arrived.',
      '尚有款項正在處理，請待款項到賬。',
    );
  return reasons.join(say(customer, ' ', '')) || undefined;
}

interface ClosingRequest {
  /** What keeps the account open, as the customer was last told. */
  told?: string;
}

/** By customer, until the account is closed or the request taken back. */
const requests = part(() => new Map<string, ClosingRequest>());

function inWorkingDays(world: World, { region }: Customer, count: number): number {
  const { timezone } = REGIONS[region];
  let time = world.clock.now();
  for (let left = count; left > 0;) {
    time += DAY;
    if (isWorkingDay(dayIn(timezone, time))) left -= 1;
  }
  return time;
}

const mail = (world: World, { email }: Customer, text: string) =>
  send(world, { channel: 'EMAIL', to: email, text });

/** To the bank that gets the payouts. Where none may, it goes into the account, where the customer finds it. */
function payWhatIsOwed(world: World, customer: Customer): void {
  const account = brokerageOf(world, customer);
  const bank = banksOf(world, customer.id).find(
    ({ payoutDefault, fundSource }) => payoutDefault && fundSource === 'CASH',
  );
  const interest = account && payInterestOwed(world, account, bank);
  if (interest?.to === 'outside') mailArrival(world, interest);
}

function close(world: World, customer: Customer): void {
  const { id, brokeragePortfolioId = '' } = customer;
  requests(world).delete(id);
  customer.isClosed = true;
  for (const order of ordersOf(world, brokeragePortfolioId))
    if (isOpenOrder(order)) cancelOrder(world, order);
  // Those that rest.
  for (const instruction of instructionsOf(world, id)) removeInstruction(world, instruction);
  removeMandates(world, id);
  endAllTokens(world, id);
  forgetDevices(customer);
  customer.clients = [];
  mail(
    world,
    customer,
    say(customer, 'We’ve closed your account, as you asked.', '我們已按你的申請結束你的賬戶。'),
  );
}

/** Closes the account, or tells what is left and looks again each working day. */
function planLook(world: World, customer: Customer, request: ClosingRequest, days: number): void {
  world.jobs.at(inWorkingDays(world, customer, days), () => {
    if (requests(world).get(customer.id) !== request) return;
    planLook(world, customer, request, 1);
    if (!whatKeepsOpen(world, customer)) payWhatIsOwed(world, customer);
    const problem = whatKeepsOpen(world, customer);
    if (!problem) close(world, customer);
    else if (problem !== request.told) {
      request.told = problem;
      const next = say(
        customer,
        'We’ll close your account once that is done.',
        '完成後，我們便會結束你的賬戶。',
      );
      mail(world, customer, say(customer, `${problem} ${next}`, problem + next));
    }
  });
}

/** From the request on. A demo customer may have made theirs before the world began. */
export function awaitClosing(world: World, customer: Customer): void {
  if (requests(world).has(customer.id)) return;
  const request = {};
  requests(world).set(customer.id, request);
  planLook(world, customer, request, CLOSING_DAYS);
}

export function askToClose(world: World, customer: Customer): void {
  const problem = whatKeepsOpen(world, customer);
  if (problem) throw new Refusal(0, problem);
  customer.status = 'DELETION_REQUESTED';
  awaitClosing(world, customer);
}

/** Takes the request back. */
export function keepOpen(world: World, customer: Customer): void {
  customer.status = 'ACTIVE';
  requests(world).delete(customer.id);
}
