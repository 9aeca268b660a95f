import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import type { Customer } from '@backend/world/customer/customers';
import type { Notice } from '@backend/world/customer/notices';
import { reservedOf } from '@backend/world/funding/transit';

import { isIdle, offerOf, nextRate } from './guaranteed';
import type { ManagedPortfolio } from './portfolios';
import { endOf, isLocked, termOf } from './term';
import { dayInWords, monthsInWords, termInWords } from './termWords';
import { portfolioToday, startOf } from './trading';

/** Days before the end of a term from which we speak of it. */
export const SOON = 7;
/** Days before the end of an offer on which we remind of it. */
const LAST_CALL = 2;

type Words = [english: string, chinese: string];

/** Money that earns nothing until its owner does something. They are told at these times, and on the home all along. */
export function idleNotice(world: World, customer: Customer, portfolio: ManagedPortfolio) {
  const { name } = portfolio;
  const term = termOf(world, portfolio);
  if (term)
    return isIdle(world, portfolio)
      ? {
          type: 'MATURITY_SUCCESS_NOTIFICATION' as const,
          times: [endOf(term)],
          title: say(customer, 'Your term has ended', '你的投資已到期'),
          body: say(
            customer,
            `Your money stays in ${name} and earns nothing until you tell us what comes next.`,
            `資金會留在「${name}」，期間不會賺取回報，直至你作出下一步指示。`,
          ),
        }
      : undefined;
  const offer = offerOf(world, portfolio);
  if (!offer || reservedOf(world, portfolio).gt(0)) return undefined;
  const { since, lastDay, rate } = offer;
  const end = dayInWords(customer, lastDay);
  return {
    type: 'READY_TO_LOCK_IN_PUSH_NOTIFICATION' as const,
    times: [since, startOf(lastDay - LAST_CALL)],
    title: say(customer, `Lock in ${rate}% p.a.`, `鎖定每年 ${rate}% 收益率`),
    body: say(
      customer,
      `Your money for ${name} is here, but earns nothing until you lock it in. This rate holds until ${end}.`,
      `「${name}」的資金已到賬，但須鎖定收益率後才開始賺取回報。此收益率有效至 ${end}。`,
    ),
  };
}

/** What happens to locked money, and what its owner has to do for it. */
export function termNotices(world: World, customer: Customer, portfolio: ManagedPortfolio) {
  const { id, name, terms, months, maturity } = portfolio;
  const today = portfolioToday(world);
  const tell = (type: Notice['type'], time: number, title: Words, body: Words): Notice => ({
    id: `${type}-${id}-${time}`,
    time,
    type,
    title: say(customer, ...title),
    body: say(customer, ...body),
  });
  const date = (day: number) => dayInWords(customer, day);

  const notices = terms
    .filter(({ reinvested }) => reinvested)
    .map((term) => {
      const begun = termInWords(customer, term);
      return tell(
        'REINVESTED_NOTIFICATION',
        term.begunAt,
        ['Your money has been reinvested', '你的資金已再投資'],
        [
          `${name}: locked in for ${begun}, until ${date(term.maturesOn)}. It won’t be reinvested again unless you tell us to.`,
          `「${name}」：已鎖定 ${begun}，至 ${date(term.maturesOn)} 到期。除非你再作指示，否則不會再次投資。`,
        ],
      );
    });

  const term = termOf(world, portfolio);
  if (term && isLocked(world, portfolio) && today >= term.maturesOn - SOON) {
    const length = monthsInWords(customer, months);
    const rate = nextRate(world, portfolio);
    const end = date(term.maturesOn);
    const bodies: Partial<Record<string, Words>> = {
      REINVEST: [
        `${name} matures on ${end}. Unless you choose otherwise by 3 PM that day, we’ll reinvest it for ${length} at the day’s rate. Today that is ${rate}% p.a.`,
        `「${name}」將於 ${end} 到期。除非你在該日下午 3 時前另作指示，否則我們會以當日收益率再投資 ${length}。今日為每年 ${rate}%。`,
      ],
      PAYOUT_TO_WALLET: [
        `${name} matures on ${end}. Unless you choose otherwise by 3 PM that day, your money then stays there and earns nothing.`,
        `「${name}」將於 ${end} 到期。除非你在該日下午 3 時前另作指示，否則資金會留在組合內，不會賺取回報。`,
      ],
    };
    const body = bodies[maturity.maturityOption] ?? [
      `${name} matures on ${end}. Please check by 3 PM that day what should happen with your money.`,
      `「${name}」將於 ${end} 到期。請在該日下午 3 時前確認如何處理資金。`,
    ];
    const soon: Words = ['Your term ends soon', '你的投資即將到期'];
    notices.push(tell('MATURITY_REMINDER', startOf(term.maturesOn - SOON), soon, body));
    const last: Words = ['Your term ends today', '你的投資今日到期'];
    if (today === term.maturesOn)
      notices.push(tell('MATURITY_REMINDER', startOf(today), last, body));
  }

  const idle = idleNotice(world, customer, portfolio);
  if (!idle) return notices;
  const { type, times, title, body } = idle;
  const told = times.filter((time) => time <= world.clock.now());
  return [
    ...notices,
    ...told.map((time) => ({ id: `${type}-${id}-${time}`, time, type, title, body })),
  ];
}
