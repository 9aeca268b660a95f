import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as arrows } from '@/forms-charts/icons/phosphor/arrows-clockwise';
import { regular as door } from '@/forms-charts/icons/phosphor/door-open';
import { regular as receipt } from '@/forms-charts/icons/phosphor/receipt-x';
import { useTranslations } from '@/localisation/context';

interface PricingRow {
  title: string;
  blue: string;
  black: string;
  gold: string;
}

export interface Highlight {
  icon: IconComponent;
  /** May hold `exceptText` and `learnMoreComponent`. */
  description: string;
}

interface PricingData {
  tabHeaderList: string[];
  tabBodyList: PricingRow[];
  highlightList: Highlight[];
}

const NoEntryCharge = createIcon(receipt, phosphor);
const FreeWithdrawals = createIcon(door, phosphor);
const Rebalancing = createIcon(arrows, phosphor);

/** What a managed portfolio costs in each tier, and what is free in all of them. */
export function usePricingData(): PricingData {
  const { pricing_table_content: table, highlight_content: highlights } =
    useTranslations().landingPages.pricing;
  const { management_fee: fee, total_sum_invested: sum, wealth_experts: experts } = table;
  const { customer_care_text, customer_care_value: care } = table.customer_care;
  return {
    tabHeaderList: table.headers,
    tabBodyList: [
      {
        title: fee.management_fee_title_text,
        blue: fee.management_fee_blue_tier_value,
        black: fee.management_fee_black_tier_value,
        gold: fee.management_fee_gold_tier_value,
      },
      {
        title: sum.total_sum_invested_title_text,
        blue: sum.total_sum_invested_blue_tier_value,
        black: sum.total_sum_invested_black_tier_value,
        gold: sum.total_sum_invested_gold_tier_value,
      },
      {
        title: experts.wealth_experts_title_text,
        blue: experts.wealth_experts_blue_tier_value,
        black: experts.wealth_experts_black_tier_value,
        gold: experts.wealth_experts_gold_tier_value,
      },
      { title: customer_care_text, blue: care, black: care, gold: care },
    ],
    highlightList: [
      { icon: NoEntryCharge, description: highlights.no_entry_text },
      { icon: FreeWithdrawals, description: highlights.unlimited_free_withdrawal_text },
      { icon: Rebalancing, description: highlights.unlimited_rebalancing_text },
    ],
  };
}
