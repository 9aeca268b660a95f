import { ActResearchContainer } from '@/content/pages/CommentaryList';
import { useActTranslations } from '@/localisation/context';
import { ActHeader } from '@/ui/bars/ActHeader';
import { ScreenWrapper } from '@/ui/wrappers/ScreenWrapper';

/** What the brokerage's customers read on the markets. */
export function ActResearchScreen() {
  const { header_caption } = useActTranslations().research_screen;
  return (
    <ScreenWrapper product={null}>
      <ActHeader title={header_caption} />
      <ActResearchContainer />
    </ScreenWrapper>
  );
}
