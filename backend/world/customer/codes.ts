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
  current?: { value: string; channel: OtpType; to: string; time: number };
  /** When codes went out, as far as it still counts. */
  sent: number[];
  wrong: number;
  blockedUntil: number;
}

const codes = part(() => new Map<string, Codes>());

function codesOf(world: World, customer: Customer, purpose: CodePurpose): Codes {
  const key = `${customer.id}:${purpose}`;
  const known = codes(world).get(key) ?? { sent: [], wrong: 0, blockedUntil: 0 };
  codes(world).set(key, known);
  return known;
}

const seconds = (milliseconds: number) => Math.ceil(milliseconds / 1000);

const blocked = (time: number) =>
  new Refusal(
    API_STATUS.OTP_BLOCK,
    `Too many attempts. Please try again in ${seconds(time)} seconds.`,
    { waitTime: seconds(time) },
  );

function checkBlock(world: World, { blockedUntil }: Codes) {
  const left = blockedUntil - world.clock.now();
  if (left > 0) throw blocked(left);
}

/** For a while neither a code goes out nor is one accepted. */
function block(world: World, state: Codes): Refusal {
  Object.assign(state, {
    sent: [],
    wrong: 0,
    blockedUntil: world.clock.now() + durations.code.block,
  });
  return blocked(durations.code.block);
}

export const blockCodes = (world: World, customer: Customer) =>
  codePurposes.forEach((purpose) => block(world, codesOf(world, customer, purpose)));

/** As numbers travel: "+65-81234567". */
const phoneOf = ({ countryCode, number }: Mobile) => `+${countryCode}-${number}`;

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

  const chance = random(world.seed, customer.id, purpose, now);
  const value = String(Math.floor(chance * 10_000)).padStart(4, '0');
  state.current = { value, channel, to, time: now };
  state.wrong = 0;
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

/** Takes the code that was sent, once. Where a channel or number is named, it must have gone there. */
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
  if (isOver || (to ?? current.to) !== current.to)
    throw new Refusal(API_STATUS.OTP_EXPIRED, 'This code has expired. Please ask for a new one.');

  const isRight = value === current.value && (channel ?? current.channel) === current.channel;
  if (!isRight && value !== world.code) {
    state.wrong += 1;
    if (state.wrong >= 3) throw block(world, state);
    throw new Refusal(API_STATUS.OTP_INVALID, 'This code is not right. Please check it.');
  }
  state.current = undefined;
  // Whoever does one thing after another need not wait for the next code.
  state.sent = [];
}
