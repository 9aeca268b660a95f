import type { AccreditedInvestorTexts } from '@/app/init/initPayload';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as bank } from '@/forms-charts/icons/phosphor/bank';
import { regular as diamonds } from '@/forms-charts/icons/phosphor/diamonds-four';
import { regular as graduationCap } from '@/forms-charts/icons/phosphor/graduation-cap';
import { regular as key } from '@/forms-charts/icons/phosphor/key';

import type { AccreditedTexts } from './status';

export interface SellingPoint {
  icon: IconComponent;
  title: string;
  description: string;
}

/** Choice, expertise, access, private banking. */
const ICONS = [diamonds, graduationCap, key, bank].map((outline) => createIcon(outline, phosphor));

/** What the opt-in page says. Its header and selling points come from the server. */
export function getAIUspConfig(
  isPreQualified: boolean | undefined,
  texts: AccreditedTexts,
  info?: Partial<AccreditedInvestorTexts>,
) {
  // The server may have fewer than there are icons.
  const usps: SellingPoint[] = ICONS.flatMap((icon, place) => {
    const point = info?.points?.[place];
    return point ? { icon, title: point.label, description: point.value } : [];
  });
  return isPreQualified === true
    ? {
        ...texts.pre_qualified_flow,
        title: info?.preQualifiedHeader?.title,
        description: info?.preQualifiedHeader?.description,
        showCheckbox: true,
        usps,
      }
    : {
        ...texts.non_pre_qualified_flow,
        title: info?.nonPreQualifiedHeader?.title,
        showCheckbox: false,
        usps,
      };
}
