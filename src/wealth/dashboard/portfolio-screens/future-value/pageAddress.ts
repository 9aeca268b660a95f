import { ApiUrls } from '@/constants/endpoints';

export const futureValueAddress = (appURL: string, id: number | string, token: string) =>
  appURL +
  ApiUrls.FUTURE_VALUE.replace(':portfolioId', encodeURIComponent(id)) +
  encodeURIComponent(token);

export const isAddFundsPage = (url: string) => url.includes('/add-funds');
export const isOverviewPage = (url: string) =>
  url.includes('/dashboard/portfolio/') && url.includes('/overview');

/** An address that is passed on inside another one has the token encoded twice. */
export function withoutToken(text: string, token: string): string {
  const encoded = encodeURIComponent(token);
  return [encodeURIComponent(encoded), encoded, token].reduce(
    (rest, form) => rest.replaceAll(form, ''),
    text,
  );
}
