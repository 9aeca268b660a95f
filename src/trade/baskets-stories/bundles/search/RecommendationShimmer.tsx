import { Fragment } from 'react';

import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';
import { useFrame } from '@/ui/theme/device';

const SECTION_HEIGHT = 260;
const ROW_TOPS = [60, 112, 164, 216];

export function RecommendationShimmer({ numberOfSections = 1 }: { numberOfSections?: number }) {
  const { width } = useFrame();
  const offsets = Array.from({ length: numberOfSections }, (_, index) => SECTION_HEIGHT * index);
  return (
    <CustomContentLoader height={SECTION_HEIGHT * numberOfSections}>
      {offsets.map((offset) => (
        <Fragment key={offset}>
          <TextBox y={offset + 16} width="100%" height={22} />
          {ROW_TOPS.map((top) => (
            <Fragment key={top}>
              <TextBox y={offset + top} width={32} height={32} />
              <TextBox x={40} y={offset + top} width={width / 3} height={12} />
              <TextBox x={40} y={offset + top + 20} width={width / 3} height={12} />
            </Fragment>
          ))}
        </Fragment>
      ))}
    </CustomContentLoader>
  );
}
