import type { Portfolio } from '@/store/portfolio/records';

export interface SectionProps {
  portfolio: Portfolio;
}

export interface CompositionSectionProps extends SectionProps {
  /** Where the details were opened from. */
  sourceScreen?: string;
}
