import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

import { testIds } from './testIds';

/** The value, the graph, its periods and the figures. */
export function DetailsSkeleton() {
  return (
    <CustomContentLoader height={544} testID={testIds.SKELETON}>
      <TextBox y={8} width={128} height={16} />
      <TextBox y={32} width={200} height={40} />
      <TextBox y={84} width={168} height={20} />
      <TextBox y={120} width="100%" height={224} />
      <TextBox y={360} width="100%" height={32} />
      {[408, 476].flatMap((y) =>
        (['0%', '51%'] as const).map((x) => (
          <TextBox key={x + y} x={x} y={y} width="49%" height={60} />
        )),
      )}
    </CustomContentLoader>
  );
}
