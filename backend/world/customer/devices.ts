import { createPublicKey, randomUUID, verify } from 'node:crypto';

import { API_STATUS } from '@/constants/apiStatus';
import type { World } from '@backend/world';
import { Refusal } from '@backend/world/core/refusal';

import { type Customer, customers } from './customers';
import { endToken, readToken } from './tokens';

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
  const isOwn = readToken(world, 'device', challenge) === customer.id;
  if (!isOwn || !isSigned(publicKey, challenge, signature))
    throw new Refusal(0, 'We could not set up this device. Please try again.');
  endToken(world, challenge);
  const credentialId = randomUUID();
  customer.devices.push({ credentialId, publicKey, lastUsed: 0 });
  return credentialId;
}

/** Whoever signed "<user id>@<milliseconds>" with an enrolled phone. Each signature counts once. */
export function customerOfSignature(
  world: World,
  { credentialId, payload, signature }: Record<'credentialId' | 'payload' | 'signature', string>,
): Customer {
  const [id, time] = payload.split('@');
  const customer = customers(world).find((one) => one.id === id);
  const device = customer?.devices.find((one) => one.credentialId === credentialId);
  const isNew = device !== undefined && Number(time) > device.lastUsed;
  if (!customer || !isNew || !isSigned(device.publicKey, payload, signature))
    throw new Refusal(
      API_STATUS.TOKEN_VALIDATION_FAILED,
      'We could not recognise this device. Please log in with your password.',
    );
  device.lastUsed = Number(time);
  return customer;
}
