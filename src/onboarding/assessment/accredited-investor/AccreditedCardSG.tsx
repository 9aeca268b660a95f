import { TextView } from '@/ui/text/TextView';

import { BrandCard } from './BrandCard';
import { AccreditedPicture } from './brandPictures';

export function AccreditedCardSG({ title, description }: { title?: string; description?: string }) {
  return (
    <BrandCard
      bgImage={AccreditedPicture}
      bgImageStyle={{ minHeight: 344 }}
      footerStyle={{ display: 'none' }}
      Content={
        <>
          <TextView role="heading" variant="Section1-Italic" color="B01">
            {title}
          </TextView>
          {Boolean(description) && (
            <TextView variant="Body-Regular-Sm" color="B01">
              {description}
            </TextView>
          )}
        </>
      }
    />
  );
}
