import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

const ROWS = [0, 1, 2, 3];

/** Stands in for a group's portfolios while they load. */
export const ListSkeleton = () => (
  <CustomContentLoader height={480} testID="portfolios_loader">
    <TextBox x={16} y={16} width={96} height={16} />
    <TextBox x={16} y={44} width={200} height={32} />
    {ROWS.map((row) => [
      <TextBox key={`icon${row}`} x={32} y={132 + 72 * row} width={40} height={40} r={8} />,
      <TextBox key={`name${row}`} x={84} y={134 + 72 * row} width={140} height={16} />,
      <TextBox key={`kind${row}`} x={84} y={156 + 72 * row} width={96} height={12} />,
      <TextBox key={`value${row}`} x={264} y={134 + 72 * row} width={88} height={16} />,
    ])}
  </CustomContentLoader>
);
