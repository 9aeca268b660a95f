import { ic_briefcase_logo } from '@/assets/vectors/ic_briefcase_logo';
import { ic_knowledge_logo } from '@/assets/vectors/ic_knowledge_logo';
import { OvraLogo } from '@/assets/vectors/OvraLogo';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import * as compass from '@/forms-charts/icons/phosphor/compass';
import * as headset from '@/forms-charts/icons/phosphor/headset';
import * as house from '@/forms-charts/icons/phosphor/house';
import * as list from '@/forms-charts/icons/phosphor/list';
import * as star from '@/forms-charts/icons/phosphor/star';
import * as target from '@/forms-charts/icons/phosphor/target';
import * as trend from '@/forms-charts/icons/phosphor/trend-up';
import * as vault from '@/forms-charts/icons/phosphor/vault';

interface Outlines {
  regular: string;
  fill: string;
}

/** The tab that is open shows its icon filled. */
const pair = ({ regular, fill }: Outlines) => ({
  plain: createIcon(regular, phosphor),
  filled: createIcon(fill, phosphor),
});

/** Drawings with one form only: the colour tells which tab is open. */
const single = (icon: IconComponent) => ({ plain: icon, filled: icon });

export const tabIcons = {
  advisory: pair(headset),
  brokerage: pair(trend),
  cash: pair(vault),
  discover: pair(compass),
  goal: pair(target),
  hamburger: pair(list),
  home: pair(house),
  knowledge: single(ic_knowledge_logo),
  logo: single(OvraLogo),
  portfolios: single(ic_briefcase_logo),
  watchlist: pair(star),
};
