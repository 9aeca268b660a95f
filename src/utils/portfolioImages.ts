import type { PortfolioMetaData } from '@/app/init/initPayload';

export interface PortfolioImages {
  iconUri?: string;
  iconV2Uri?: string;
  crossSellBgUri?: string;
}

/** The pictures made for the goal, else those of the type. */
function imagesOf(entries: PortfolioMetaData[], objective?: string): PortfolioImages {
  const entry = (objective && entries.find((one) => one.objective === objective)) || entries.at(0);
  return {
    iconUri: entry?.icon,
    iconV2Uri: entry?.iconV2,
    crossSellBgUri: entry?.crossSellBgImage,
  };
}

export const getPortfolioImages = (
  metadata: PortfolioMetaData[] | undefined,
  type: string | undefined,
  objective?: string,
): PortfolioImages =>
  metadata && type
    ? imagesOf(
        metadata.filter((one) => one.type === type),
        objective,
      )
    : {};

export const getThemePortfolioImages = (
  metadata: PortfolioMetaData[] | undefined,
  theme: string | null | undefined,
  type: string | undefined,
  objective?: string,
): PortfolioImages =>
  getPortfolioImages(
    metadata?.filter((one) => (one.theme ?? '') === (theme ?? '')),
    type,
    objective,
  );
