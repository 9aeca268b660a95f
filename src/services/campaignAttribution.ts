import { STORAGE_KEYS } from '@/constants/storageKeys';

import { keyValueStorage } from './storage/keyValueStorage';

interface Campaign {
  campaignName: string;
  /** The security that it pointed to. */
  ticker: string;
  timestamp: number;
}

const { CAMPAIGN_ATTRIBUTION } = STORAGE_KEYS;
const TWO_HOURS = 2 * 60 * 60 * 1000;

/** Orders of the next two hours are credited to this campaign. */
export const storeCampaign = (campaignName: string, ticker: string) =>
  keyValueStorage.setJSON(CAMPAIGN_ATTRIBUTION, {
    campaignName,
    ticker,
    timestamp: Date.now(),
  } satisfies Campaign);

const deleteCampaign = () => keyValueStorage.delete(CAMPAIGN_ATTRIBUTION);

/** "spring-AAPL_TSLA": the campaign, its security and the one that was bought. Empty without a campaign. */
export function checkFromCampaign(suffix: string): string {
  const campaign = keyValueStorage.getJSON<Campaign>(CAMPAIGN_ATTRIBUTION);
  if (!campaign?.timestamp) return '';
  if (campaign.timestamp + TWO_HOURS <= Date.now()) {
    deleteCampaign();
    return '';
  }
  return `${campaign.campaignName}-${campaign.ticker}_${suffix}`;
}
