import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';

const steps = [
  { y: 60, width: 100 },
  { y: 90, width: 130 },
];

/** Title, description and two steps, each with its dot and its label. */
export const HomeKycSkeleton = () => (
  <CustomContentLoader height={110}>
    <TextBox width={180} height={20} />
    <TextBox y={28} width={260} height={16} />
    {steps.map(({ y, width }) => [
      <TextBox key={`dot${y}`} y={y} width={16} height={16} r={8} />,
      <TextBox key={`name${y}`} x={24} y={y} width={width} height={16} />,
      <TextBox key={`label${y}`} x="80%" y={y - 4} width={60} height={20} />,
    ])}
  </CustomContentLoader>
);
