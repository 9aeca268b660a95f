import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TextBox } from '@/ui/feedback/TextSkeleton';
import { useTheme } from '@/ui/theme/useTheme';

/** As high as an ETF's card. */
const CARD_HEIGHT = 144;

/** Bones for a list of cards. */
export function RowsSkeleton({ rows = 4, height = CARD_HEIGHT }) {
  const { radius, spacing } = useTheme();
  const step = height + spacing.s3;
  return (
    <CustomContentLoader height={rows * step}>
      {Array.from({ length: rows }, (_, row) => (
        <TextBox key={row} y={row * step} r={radius.m} width="100%" height={height} />
      ))}
    </CustomContentLoader>
  );
}
