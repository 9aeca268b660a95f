import { createHmac, randomBytes } from 'node:crypto';

import { OTP_TYPES } from '@/constants/auth';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';

import type { Customer } from './customers';
import { send } from './outbox';

/** An app that makes a new code every half minute (RFC 6238). */
export interface Authenticator {
  /** Base32, as such apps take it. */
  secret: string;
  isConfirmed: boolean;
}

const ALPHABET = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ234567';
const PERIOD = 30_000;
/** Codes before and after the current one that still count: clocks differ, and typing takes time. */
const TOLERANCE = 2;

const newSecret = () =>
  Array.from(randomBytes(32), (byte) => ALPHABET.charAt(byte % ALPHABET.length)).join('');

function bytesOf(secret: string): Buffer {
  const bits = secret.replace(/./g, (sign) => ALPHABET.indexOf(sign).toString(2).padStart(5, '0'));
  return Buffer.from((bits.match(/.{8}/g) ?? []).map((byte) => Number.parseInt(byte, 2)));
}

/** The code of one period, counted from 1970. */
export function codeAt(secret: string, period: number): string {
  const counter = Buffer.alloc(8);
  counter.writeBigUInt64BE(BigInt(period));
  const hash = createHmac('sha1', bytesOf(secret)).update(counter).digest();
  const start = hash.readUInt8(hash.length - 1) & 0xf;
  return String((hash.readUInt32BE(start) & 0x7fffffff) % 1_000_000).padStart(6, '0');
}

export const periodAt = (time: number) => Math.floor(time / PERIOD);

/** The same secret until it is confirmed, so that whoever comes back need not scan again. */
export function setUpAuthenticator(customer: Customer): string {
  if (customer.authenticator?.isConfirmed)
    throw new Refusal(0, 'Your authenticator app is active already.');
  customer.authenticator ??= { secret: newSecret(), isConfirmed: false };
  return `otpauth://totp/${encodeURIComponent(`Ovra:${customer.email}`)}?secret=${customer.authenticator.secret}&issuer=Ovra`;
}

/** Two codes, one after the other, show that the app has the secret. */
export function confirmAuthenticator(
  world: World,
  customer: Customer,
  { previousCode, currentCode }: Record<'previousCode' | 'currentCode', string>,
): boolean {
  const { authenticator } = customer;
  if (!authenticator) throw new Refusal(0, 'Please scan the QR code first.');
  const { secret } = authenticator;
  const now = periodAt(world.clock.now());
  const isDemo = [previousCode, currentCode].every((code) => code === world.code);
  const isRight = Array.from(
    { length: 2 * TOLERANCE + 1 },
    (_, index) => now - TOLERANCE + index,
  ).some(
    (period) =>
      codeAt(secret, period - 1) === previousCode && codeAt(secret, period) === currentCode,
  );
  if (!isRight && !isDemo) return false;
  // No page takes its codes yet, so the login asks for one that we send.
  if (customer.secondFactor.length === 0) customer.secondFactor = Object.values(OTP_TYPES);
  if (!authenticator.isConfirmed)
    send(world, {
      channel: 'EMAIL',
      to: customer.email,
      text: say(
        customer,
        'An authenticator app is now active for your Ovra account, and logging in with your password takes a code that we send you. If it wasn’t you who set it up, please contact us at once.',
        '你的 Ovra 賬戶已啟用驗證器應用程式，以密碼登入時須同時輸入我們傳送的驗證碼。如非你本人設定，請立即聯絡我們。',
      ),
    });
  authenticator.isConfirmed = true;
  return true;
}
