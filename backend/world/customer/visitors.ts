import { type Country, DEFAULT_COUNTRY } from '@/constants/countries';
import type { World } from '@backend/world';
import { durations } from '@backend/world/core/durations';
import { shortLived } from '@backend/world/core/memory';
import { part } from '@backend/world/core/part';

/** What installed apps are told before anybody logs in. */
export const release = part(() => ({ forceUpdate: false }));

export const signUps = part(() => ({ isOpenInAustralia: true, hasManualCaptcha: false }));

/** The region for which an app asked last. A sign-up may not name it. */
const regions = shortLived<Country>(durations.visitor);

export const noteRegion = (world: World, clientId: string, region: Country) =>
  regions(world).set(clientId, region);

/** Whether an app is read in Chinese, once it has said so. */
const chineseApps = shortLived<boolean>(durations.visitor);

export const noteLanguage = (world: World, clientId: string, isChinese: boolean) =>
  chineseApps(world).set(clientId, isChinese);

export const readsChinese = (world: World, clientId: string): boolean | undefined =>
  chineseApps(world).get(clientId);

export const regionOf = (world: World, clientId: string): Country =>
  regions(world).get(clientId) ?? DEFAULT_COUNTRY;
