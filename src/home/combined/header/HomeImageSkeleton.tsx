import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TEXTBOX_HEIGHT, TextBox } from '@/ui/feedback/TextSkeleton';

/** Label and worth, where they will stand on the picture. */
export const HomeImageSkeleton = () => (
  <CustomContentLoader height={88}>
    <TextBox x="37.5%" y={4} width="25%" />
    <TextBox x="20%" y={34} width="60%" height={2.5 * TEXTBOX_HEIGHT} r={8} />
  </CustomContentLoader>
);
