import type Big from 'big.js';

import type { Currency } from '@/constants/countries';
import { GOTO_LINKS } from '@/constants/links';
import { Routes } from '@/constants/routes';
import type { StandingInstruction } from '@/funding/recurring/store/standingInstructionsSlice';
import { refusalInChinese } from '@backend/fixtures/reference/refusals';
import type { World } from '@backend/world';
import { newNumber } from '@backend/world/core/ids';
import { written } from '@backend/world/core/money';
import { part } from '@backend/world/core/part';
import { Refusal } from '@backend/world/core/refusal';
import { notify } from '@backend/world/customer/notices';
import { findPortfolio, isSrs, type ManagedPortfolio } from '@backend/world/managed/portfolios';
import { portfolioToday, potOf, startOf } from '@backend/world/managed/trading';
import { DAY, dayWithDate, isWorkingDay } from '@backend/world/market/hours';

import { checkReceiver } from './deposits';
import { checkMandate, collect, mandatesOf } from './mandates';
import { checkProven } from './unproven';
import { withdraw } from './withdrawals';

/** Moves the same amount again and again. */
export interface Instruction {
  id: string;
  owner: string;
  /** A cash portfolio, or the number of a linked bank account. */
  from: number | string;
  to: number;
  amount: Big;
  currency: Currency;
  frequency: StandingInstruction['frequency'];
  /** 1 for Monday, or the day of the month. A daily one has no use for it. */
  dayOrDate: number;
  isPaused: boolean;
  /** The day on which it moves next, since 1970. */
  next: number;
  /** The last one that was left out at the customer's wish. */
  skipped?: number;
}

export type InstructionDraft = Omit<Instruction, 'id' | 'owner' | 'isPaused' | 'next' | 'skipped'>;

const instructions = part(() => ({ all: [] as Instruction[] }));

export const instructionsOf = (world: World, owner: string) =>
  instructions(world).all.filter((one) => one.owner === owner);

type Rhythm = Pick<Instruction, 'frequency' | 'dayOrDate'>;

/** The first day after another on which it is due. */
function dueAfter(day: number, { frequency, dayOrDate }: Rhythm): number {
  if (frequency === 'Daily') return day + 1;
  if (frequency === 'Monthly') {
    const date = new Date(day * DAY);
    const [year, month] = [date.getUTCFullYear(), date.getUTCMonth()];
    const now = dayWithDate(year, month, dayOrDate);
    return now > day ? now : dayWithDate(year, month + 1, dayOrDate);
  }
  // 1 January 1970 was a Thursday.
  const ahead = (dayOrDate - ((day + 3) % 7) - 1 + 7) % 7 || 7;
  return day + ahead;
}

/** A daily one moves each day. Any other has a day of its own, and waits for a working day. */
function movesOn(due: number, { frequency }: Rhythm): number {
  let day = due;
  while (frequency !== 'Daily' && !isWorkingDay(day)) day += 1;
  return day;
}

const firstAfter = (today: number, rhythm: Rhythm) => movesOn(dueAfter(today, rhythm), rhythm);

/** The day on which it moves after the next. Every other week is a week longer than to the first one. */
export const dayAfterNext = (instruction: Instruction) =>
  movesOn(
    dueAfter(instruction.next, instruction) + (instruction.frequency === 'Biweekly' ? 7 : 0),
    instruction,
  );

function move(world: World, instruction: Instruction, day: number): void {
  const { id, owner, from, to, amount } = instruction;
  const target = findPortfolio(world, to);
  const source = typeof from === 'number' ? findPortfolio(world, from) : undefined;
  if (!target || target.hidden) return;
  checkReceiver(world, target, { isSchemeMoney: false });
  const pot = potOf(target);
  if (source) {
    withdraw(world, source, { to: pot, amount, remarks: id });
    return;
  }
  // Nobody asks for it today: it would only wait for the documents, and couldn't be called back.
  checkProven(world, owner);
  const mandate = mandatesOf(world, owner).find((one) => one.accountNumber === from);
  // Two of them may be due on the same day.
  const cause = `${id} ${day}`;
  collect(world, { owner, mandateId: mandate?.id ?? '', cause, amount, to: pot });
}

function run(world: World, instruction: Instruction, day: number): void {
  try {
    if (!instruction.isPaused) move(world, instruction, day);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    const { message } = error;
    const money = `${instruction.currency} ${written(instruction.amount)}`;
    const name = findPortfolio(world, instruction.to)?.name;
    notify(world, instruction.owner, {
      type: 'ERROR_NOTIFICATION_TYPE',
      title: ['Auto-invest transfer skipped', '自動投資未能進行'],
      body: [
        `We skipped your transfer of ${money} to ${name}. ${message}`,
        `轉賬 ${money} 至「${name}」未能進行。${refusalInChinese(message)}`,
      ],
      link: GOTO_LINKS[Routes.AUTO_INVEST_LIST],
    });
  }
}

/** In the morning of its day, unless it was changed in the meantime. */
function plan(world: World, instruction: Instruction): void {
  const { next } = instruction;
  world.jobs.at(startOf(next), () => {
    if (!instructions(world).all.includes(instruction) || instruction.next !== next) return;
    moveOn(world, instruction);
    run(world, instruction, next);
  });
}

function moveOn(world: World, instruction: Instruction): void {
  instruction.next = dayAfterNext(instruction);
  plan(world, instruction);
}

/** Leaves out the transfer of a day. Asked for twice, it is still only one. */
export function skip(world: World, instruction: Instruction, day = instruction.next): void {
  if (day === instruction.skipped) return;
  if (day !== instruction.next)
    throw new Refusal(0, 'This transfer can’t be skipped any more. Please look at the next one.');
  instruction.skipped = day;
  moveOn(world, instruction);
}

const lastDay: Record<Instruction['frequency'], number> = {
  Daily: Infinity,
  Weekly: 7,
  Biweekly: 7,
  Monthly: 31,
};

/** A source that isn't there yet comes as what it will be, and is opened afterwards: a refusal leaves nothing behind. */
export function checkDraft(
  world: World,
  owner: string,
  {
    from,
    to,
    amount,
    frequency,
    dayOrDate,
  }: Omit<InstructionDraft, 'from'> & {
    from: Instruction['from'] | Pick<ManagedPortfolio, 'owner' | 'type' | 'hidden'>;
  },
): void {
  const target = findPortfolio(world, to);
  if (target?.owner !== owner || target.hidden)
    throw new Refusal(0, 'Please choose where the money should go.');
  if (!Number.isInteger(dayOrDate) || dayOrDate < 1 || dayOrDate > lastDay[frequency])
    throw new Refusal(0, 'Please choose a day for the transfer.');
  if (amount.lt(1)) throw new Refusal(0, 'Please enter an amount of at least 1.');
  checkReceiver(world, target, { isSchemeMoney: false });
  if (typeof from === 'string') {
    const mandate = mandatesOf(world, owner).find(({ accountNumber }) => accountNumber === from);
    if (!mandate) throw new Refusal(0, 'Please choose one of your linked bank accounts.');
    checkMandate(world, mandate, amount);
    return;
  }
  const source = typeof from === 'number' ? findPortfolio(world, from) : from;
  if (source?.owner !== owner || source.hidden)
    throw new Refusal(0, 'Please choose where the money should come from.');
  if (source === target) throw new Refusal(0, 'Please choose two different portfolios.');
  if (isSrs(source))
    throw new Refusal(0, 'Money of the retirement scheme can’t be moved between portfolios.');
}

export function addInstruction(
  world: World,
  owner: string,
  draft: InstructionDraft & { id?: string },
): Instruction {
  checkDraft(world, owner, draft);
  const { id = `instruction-${newNumber(world)}` } = draft;
  const next = firstAfter(portfolioToday(world), draft);
  const instruction = { ...draft, id, owner, isPaused: false, next };
  instructions(world).all.push(instruction);
  plan(world, instruction);
  return instruction;
}

export function findInstruction(world: World, owner: string, id: string): Instruction {
  const instruction = instructionsOf(world, owner).find((one) => one.id === id);
  if (!instruction) throw new Refusal(0, 'We can’t find this transfer.');
  return instruction;
}

export function changeInstruction(
  world: World,
  instruction: Instruction,
  draft: InstructionDraft,
): void {
  checkDraft(world, instruction.owner, draft);
  const { frequency, dayOrDate } = instruction;
  Object.assign(instruction, draft);
  // Another amount brings no skipped transfer back.
  if (draft.frequency === frequency && (frequency === 'Daily' || draft.dayOrDate === dayOrDate))
    return;
  instruction.skipped = undefined;
  instruction.next = firstAfter(portfolioToday(world), draft);
  plan(world, instruction);
}

export function removeInstruction(world: World, instruction: Instruction): void {
  const all = instructions(world);
  all.all = all.all.filter((one) => one !== instruction);
}

/** Those to and from a portfolio, or from a linked bank account, that is deleted. */
export function endInstructionsOf(world: World, owner: string, place: Instruction['from']): void {
  for (const one of instructionsOf(world, owner))
    if (one.from === place || one.to === place) removeInstruction(world, one);
}
