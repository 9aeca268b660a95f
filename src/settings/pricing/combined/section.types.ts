import type { InvestmentTypeEnum } from '@/home/store/investmentTypes';
import type { OneOvraPricing } from '@/home/store/records';

/** What one product line costs. */
export type Section = NonNullable<OneOvraPricing[InvestmentTypeEnum]>;
export type SectionPromo = NonNullable<Section['promos']>[number];
