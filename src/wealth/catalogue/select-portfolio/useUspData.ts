import { useTranslations } from '@/localisation/context';

const NONE: string[] = [];

/** The selling points of a portfolio type; many have none. */
export function useUspData(type: string): string[] {
  const usps: Partial<Record<string, string[]>> = useTranslations().portfolio_usps;
  return usps[type] ?? NONE;
}
