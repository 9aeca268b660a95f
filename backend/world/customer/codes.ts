import { API_STATUS } from '@/constants/apiStatus';
import { OTP_TYPES, type OtpType } from '@/constants/auth';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { part } from '@backend/world/core/part';
import { random } from '@backend/world/core/random';
import { Refusal } from '@backend/world/core/refusal';

import type { Customer, Mobile } from './customers';
import { send } from './outbox';

/** What a code proves: the login, a new address or number, or who is holding the phone. */
const codePurposes = ['login', 'email', 'mobile', 'identity', 'new email', 'new mobile'] as const;
export type CodePurpose = (typeof codePurposes)[number];

interface Codes {
  current?: { value: string; channel: OtpType; to: string; time: number; wrong: number };
  /** When codes went out, as far as it still counts. */
  sent: number[];
  /** When one was wrong, whichever it was meant to be: neither another code nor a right one begins the count anew. */
  wrong: number[];
  blockedUntil: number;
}

/** Wrong tries that end a code, and that end all codes for a day: with more, somebody could find one in time. */
const MAX_WRONG = { code: 3, day: 10 };

const codes = part(() => new Map<string, Codes>());

const keyOf = ({ id }: Customer, purpose: CodePurpose) => `${id}:${purpose}`;

function codesOf(world: World, customer: Customer, purpose: CodePurpose): Codes {
  const key = keyOf(customer, purpose);
  const known = codes(world).get(key) ?? { sent: [], wrong: [], blockedUntil: 0 };
  codes(world).set(key, known);
  return known;
}

const seconds = (milliseconds: number) => Math.ceil(milliseconds / 1000);

const HOUR = 60 * 60 * 1000;

const blocked = (time: number) =>
  new Refusal(
    API_STATUS.OTP_BLOCK,
    time > HOUR
      ? `Too many attempts. Please try again in ${Math.ceil(time / HOUR)} hours.`
      : `Too many attempts. Please try again in ${seconds(time)} seconds.`,
    { waitTime: seconds(time) },
  );

function checkBlock(world: World, { blockedUntil }: Codes) {
  const left = blockedUntil - world.clock.now();
  if (left > 0) throw blocked(left);
}

/** For a while neither a code goes out nor is one accepted. */
function block(world: World, state: Codes, time = durations.code.block): Refusal {
  state.sent = [];
  state.blockedUntil = world.clock.now() + time;
  return blocked(time);
}

/** Counts a wrong try, and says what comes of it. */
function refuseCode(world: World, state: Codes, current: NonNullable<Codes['current']>): Refusal {
  const now = world.clock.now();
  const { longBlock } = durations.code;
  current.wrong += 1;
  state.wrong = [...state.wrong.filter((time) => time > now - longBlock), now];
  const isDayOver = state.wrong.length >= MAX_WRONG.day;
  if (!isDayOver && current.wrong < MAX_WRONG.code)
    return new Refusal(API_STATUS.OTP_INVALID, 'This code is not right. Please check it.');
  state.current = undefined;
  return block(world, state, isDayOver ? longBlock : undefined);
}

/** For whoever has shown in another way that the address is theirs: others may have used up its tries. */
export const forgetEmailTries = (world: World, customer: Customer) =>
  void codes(world).delete(keyOf(customer, 'email'));

export const blockCodes = (world: World, customer: Customer) =>
  codePurposes.forEach((purpose) => block(world, codesOf(world, customer, purpose)));

/** As numbers travel: "+65-81234567". */
export const phoneOf = ({ countryCode, number }: Mobile) => `+${countryCode}-${number}`;

/** Whoever mistyped the address or number need not wait for a code to the right one. */
const isCorrected = ({ current }: Codes, channel: OtpType, to: string) =>
  current !== undefined &&
  (current.channel === OTP_TYPES.EMAIL) === (channel === OTP_TYPES.EMAIL) &&
  current.to !== to;

const addressOf = ({ email, mobile }: Customer, channel: OtpType) =>
  channel === OTP_TYPES.EMAIL ? email : mobile && phoneOf(mobile);

/** To the given address or number, or to the one that is known. */
export function sendCode(
  world: World,
  customer: Customer,
  purpose: CodePurpose,
  channel: OtpType,
  to = addressOf(customer, channel),
): void {
  const now = world.clock.now();
  const state = codesOf(world, customer, purpose);
  checkBlock(world, state);
  state.sent = state.sent.filter((time) => time > now - durations.code.window);
  if (!to) throw new Refusal(0, 'There is no mobile number to send a code to.');
  const wait = (state.sent.at(-1) ?? 0) + durations.code.next - now;
  if (wait > 0 && !isCorrected(state, channel, to))
    throw new Refusal(
      API_STATUS.OTP_WAIT_TIME,
      `Please wait ${seconds(wait)} seconds before you ask for a new code.`,
      { waitTime: seconds(wait) },
    );
  if (state.sent.length >= 5) throw block(world, state);

  const chance = random(world.seed, to, purpose, now);
  const value = String(Math.floor(chance * 10_000)).padStart(4, '0');
  state.current = { value, channel, to, time: now, wrong: 0 };
  state.sent.push(now);
  send(world, {
    channel,
    to,
    code: value,
    text: say(
      customer,
      `Your Ovra code is ${value}. It is valid for 5 minutes.`,
      `你的 Ovra 驗證碼為 ${value}，有效時間為 5 分鐘。`,
    ),
  });
}

/** Takes the code that was sent, once. It must have gone to the given address or number, or to the one that is known. */
export function takeCode(
  world: World,
  customer: Customer,
  purpose: CodePurpose,
  value: string,
  { channel, to }: { channel?: OtpType; to?: string } = {},
): void {
  const state = codesOf(world, customer, purpose);
  checkBlock(world, state);
  const { current } = state;
  const isOver = !current || current.time + durations.code.valid < world.clock.now();
  if (isOver || (to ?? addressOf(customer, current.channel)) !== current.to)
    throw new Refusal(API_STATUS.OTP_EXPIRED, 'This code has expired. Please ask for a new one.');

  const isRight = value === current.value && (channel ?? current.channel) === current.channel;
  if (!isRight && value !== world.code) throw refuseCode(world, state, current);
  state.current = undefined;
  // Whoever does one thing after another need not wait for the next code.
  state.sent = [];
}
