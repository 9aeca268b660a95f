import { ResearchContainer } from '@/content/pages/CommentaryList';
import { useTranslations } from '@/localisation/context';
import { AnimatedBarWrapper } from '@/ui/wrappers/AnimatedBarWrapper';

/** What we think of the markets, for customers of all products. */
export function ResearchScreen() {
  const { title_text } = useTranslations().brand_refresh.research_screen;
  return (
    <AnimatedBarWrapper showBackButton product={null} title={title_text}>
      <ResearchContainer />
    </AnimatedBarWrapper>
  );
}
