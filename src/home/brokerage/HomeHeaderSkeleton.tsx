import { CustomContentLoader } from '@/ui/feedback/CustomContentLoader';
import { TEXTBOX_HEIGHT, TextBox } from '@/ui/feedback/TextSkeleton';

/** Value, change, buying power and button of the header, where they will stand. */
export const HomeHeaderSkeleton = () => (
  <CustomContentLoader variant="grey" height={210}>
    <TextBox x="20%" y={40} width="60%" height={2.5 * TEXTBOX_HEIGHT} />
    <TextBox x="30%" y={95} width="40%" />
    <TextBox x="61%" y={155} width="35%" height={2 * TEXTBOX_HEIGHT} />
    <TextBox x={16} y={158} width="25%" height={1.5 * TEXTBOX_HEIGHT} />
  </CustomContentLoader>
);
