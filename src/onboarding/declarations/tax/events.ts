import { type EventTable, numbered } from '@/services/analytics/eventTable';
import type { AnalyticsLabel } from '@/services/analytics/logEvent';

/** The newer design adds the flow's type to the labels. */
export const getTaxEvents = (labels: AnalyticsLabel[]) =>
  ({
    SCREEN_LOAD: [
      'screen_load',
      'tax_information',
      [...numbered('success'), ...labels],
      'Tax Information load',
      'Tax Information screen loaded successfully',
    ],
    TAX_INFORMATION_SUCCESS: [
      'kyc_taxInformation_clicks',
      'tax_info_data_gather',
      [...numbered('success'), ...labels],
      'Tax Information collect',
      'Tax Information collected successfully',
    ],
    TAX_INFORMATION_FAILURE: [
      'kyc_taxInformation_clicks',
      'tax_info_data_gather',
      [...numbered('failure'), ...labels],
      'Tax Information collect',
      'Tax Information collected unsuccess',
    ],
  }) satisfies EventTable;
