import type { PortfolioMetaData } from '@/app/init/initPayload';

type Text = string | null | undefined;

export const getPortfolioDetails = (
  metadata: readonly PortfolioMetaData[] | undefined,
  type: Text,
) => metadata?.find((entry) => type && entry.type === type);

export const getThemePortfolioDetails = (
  metadata: readonly PortfolioMetaData[] | undefined,
  theme: Text,
) => metadata?.find((entry) => theme && entry.theme === theme);
