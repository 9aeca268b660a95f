import { addPackage } from '@/ui/testIds';

// The cards that have the same identifiers in both designs.

export const cashReturnsTestIds = addPackage({
  CONTAINER: 'cashReturnsContainer',
  RETURN_ROW: 'cashReturnRow',
  RETURN_LABEL: 'cashReturnLabel',
  RETURN_VALUE: 'cashReturnValue',
  DESCRIPTION_CONTAINER: 'cashDescriptionContainer',
  DESCRIPTION_TEXT: 'cashDescText',
  DESCRIPTION_UPDATE_DATE: 'cashLastUpdateDate',
  DISCLAIMER_CONTAINER: 'cashDisclContainer',
  DISCLAIMER_TEXT: 'cashDisclText',
});

export const dividendTestIds = addPackage({
  TOOLTIP_ICON_BUTTON: 'tooltip_icon_button',
  TOOLTIP_ICON: 'tooltip_icon',
});

export const fundsTestIds = addPackage({ CONTAINER: 'FundsContainer' });
export const countriesTestIds = addPackage({ CONTAINER: 'countriesDataContainer' });
export const sectorsTestIds = addPackage({ CONTAINER: 'sectorAllocationContainer' });
