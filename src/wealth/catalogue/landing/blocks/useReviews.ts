import { LANGUAGES } from '@/constants/countries';
import { REVIEWS_URL } from '@/constants/links';
import type { PortfolioType } from '@/constants/portfolios';
import type { IconComponent } from '@/forms-charts/icons/createIcon';
import { useLocale, useTranslations } from '@/localisation/context';
import { getIsCustomPortfolio, getIsPortfolioTheme } from '@/utils/portfolios';

import { HairInBun, LongHair, SampleGazette, ShortHair } from './reviewPictures';

interface Testimony {
  img: IconComponent;
  name: string;
  occupation?: string;
  footerText?: string;
}

export interface Review {
  title: string;
  /** Of the whole review. */
  url?: string;
  showRating: boolean;
  info: { type: 'testimony'; testimony: Testimony } | { type: 'press'; brandIcon: IconComponent };
}

const testimonial = (
  { title, ...person }: { title: string } & Omit<Testimony, 'img'>,
  img: IconComponent,
): Review => ({
  title,
  showRating: true,
  info: { type: 'testimony', testimony: { ...person, img } },
});

/** The sample reviews of a type; none for a type without a list. */
export function useReviews(portfolioType: PortfolioType): Review[] {
  const { reviews } = useTranslations().landingPages;
  const isChinese = useLocale().appLanguage === LANGUAGES.CHINESE;
  const forAll: Review[] = [
    testimonial(reviews.fees, ShortHair),
    {
      title: reviews.press.title,
      url: isChinese ? `${REVIEWS_URL}?language=zh` : REVIEWS_URL,
      showRating: false,
      info: { type: 'press', brandIcon: SampleGazette },
    },
  ];
  if (getIsPortfolioTheme(portfolioType)) return [testimonial(reviews.theme, HairInBun), ...forAll];
  if (getIsCustomPortfolio(portfolioType))
    return [testimonial(reviews.own_mix, LongHair), ...forAll];
  return [];
}
