import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

import { CARD_SIZE } from './HomeCard';

/** Stands in for the strip while the home loads. */
export const HomeCardsSkeleton = ({ testID }: { testID?: string }) => (
  <CustomContentLoader variant="grey" height={250} testID={testID}>
    {[24, 174, 324].map((x) => (
      <TextBox key={x} x={x} y={24} r={8} {...CARD_SIZE} />
    ))}
  </CustomContentLoader>
);
