import { createPublicKey, randomUUID, verify } from 'node:crypto';

import { API_STATUS } from '@/constants/apiStatus';
import { say } from '@backend/fixtures/reference/say';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { Refusal } from '@backend/world/core/refusal';

import { type Customer, customers } from './customers';
import { send } from './outbox';
import { endToken, readToken } from './tokens';

/** Sessions whose login took a code a moment ago. */
const provenSessions = shortLived<true>(durations.freshLogin);
export const noteCode = (world: World, session: string) => provenSessions(world).set(session, true);

/** A phone that logs in by itself skips the second factor from then on, so a password alone isn't enough for it. */
export const mayEnrol = (world: World, session: string) =>
  provenSessions(world).get(session) === true;

/** Both travel in base64: the key as SubjectPublicKeyInfo, the signature in its DER form. */
function isSigned(publicKey: string, text: string, signature: string): boolean {
  try {
    const key = createPublicKey({
      key: Buffer.from(publicKey, 'base64'),
      format: 'der',
      type: 'spki',
    });
    return verify('sha256', Buffer.from(text), key, Buffer.from(signature, 'base64'));
  } catch {
    // Not even a key.
    return false;
  }
}

/** The phone proves with the signed challenge that it holds the key. Answers the credential's id. */
export function enrolDevice(
  world: World,
  customer: Customer,
  { publicKey, challenge, signature }: Record<'publicKey' | 'challenge' | 'signature', string>,
): string {
  const isConfirmed = readToken(world, 'confirmedDevice', challenge) === customer.id;
  const isOwn = isConfirmed || readToken(world, 'device', challenge) === customer.id;
  if (!isOwn || !isSigned(publicKey, challenge, signature))
    throw new Refusal(0, 'We could not set up this device. Please try again.');
  endToken(world, challenge);
  const credentialId = randomUUID();
  customer.devices.push({ credentialId, publicKey, lastUsed: 0, isConfirmed });
  send(world, {
    channel: 'EMAIL',
    to: customer.email,
    text: say(
      customer,
      'A phone can now log in to your Ovra account with face or fingerprint. If it wasn’t you who set this up, log out at once and choose a new password with “Forgot password?”: that shuts the phone out.',
      '一部手機現可透過面容或指紋登入你的 Ovra 賬戶。如非你本人設定，請立即登出，並按「忘記密碼？」重設密碼，該手機便無法再登入。',
    ),
  });
  return credentialId;
}

/** None of the customer's phones logs in or signs by itself any more, until it is enrolled anew. */
export const forgetDevices = (customer: Customer) => void (customer.devices = []);

type Signature = Record<'credentialId' | 'payload' | 'signature', string>;

const notRecognised = (code: number = API_STATUS.TOKEN_VALIDATION_FAILED) =>
  new Refusal(code, 'We could not recognise this device. Please log in with your password.');

/**
 * Whoever signed "<user id>@<milliseconds>" with an enrolled phone. Each signature counts once, so a later one needs a
 * later time: one from a clock that is far ahead would shut the phone out until then.
 */
function signerOf(world: World, { credentialId, payload, signature }: Signature) {
  const [id, stamp] = payload.split('@');
  const customer = customers(world).find((one) => one.id === id);
  const device = customer?.devices.find((one) => one.credentialId === credentialId);
  if (!customer || !device || !isSigned(device.publicKey, payload, signature)) return undefined;
  const time = Number(stamp);
  const isTimely = time > device.lastUsed && time <= world.clock.now() + durations.clockAhead;
  return { customer, device, time, isTimely };
}

/** The code tells a phone that has to be enrolled anew from one whose clock is wrong. */
export function customerOfSignature(world: World, signature: Signature): Customer {
  const signer = signerOf(world, signature);
  if (!signer) throw notRecognised();
  if (!signer.isTimely) throw notRecognised(0);
  signer.device.lastUsed = signer.time;
  return signer.customer;
}

/** A phone that was enrolled with the login's code, which may have been mailed, can't stand in for the next one yet. */
export function checkSignature(world: World, signature: Signature): void {
  const signer = signerOf(world, signature);
  if (!signer?.isTimely || !signer.device.isConfirmed) throw notRecognised();
  signer.device.lastUsed = signer.time;
}

/** For a signature that came along with a right code. */
export function confirmDevice(world: World, signature: Signature): void {
  const signer = signerOf(world, signature);
  if (signer?.isTimely) Object.assign(signer.device, { lastUsed: signer.time, isConfirmed: true });
}
