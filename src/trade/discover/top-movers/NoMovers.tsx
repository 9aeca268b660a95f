/*
 * Fills the place of a list without rows with a loader, a failure notice that can retry, or a
 * drawing with two texts.
 */
import type { Load } from '@/app/request/useLoad';
import { EmptyDrawing } from '@/assets/vectors/EmptyDrawing';
import { useActTranslations } from '@/localisation/context';
import { EmptyView } from '@/ui/feedback/EmptyView';
import { Loader } from '@/ui/feedback/Loader';
import { LoadFailed } from '@/ui/feedback/LoadFailed';
import { ZUITextView } from '@/ui/text/ZUITextView';

interface NoMoversProps {
  /** Of the list, where it has one of its own. */
  load?: Pick<Load, 'isLoading' | 'hasFailed' | 'retry'>;
  title?: string;
  description?: string;
}

/** Says why a list of movers has no rows. */
export function NoMovers({ load, title, description }: NoMoversProps) {
  const texts = useActTranslations().top_movers_screen;
  // Loading is asked first, so a load that reports both loading and failed shows the loader.
  if (load?.isLoading) return <Loader style={styles.block} />;
  if (load?.hasFailed) return <LoadFailed compact style={styles.block} onRetry={load.retry} />;
  // Also reached when no load is given. The general texts step in only for a title or description
  // that is null or undefined.
  return (
    <EmptyView image={EmptyDrawing} imageHeight={130} style={styles.block}>
      <ZUITextView variant="Sub2-Semi" style={styles.text}>
        {title ?? texts.empty_title}
      </ZUITextView>
      <ZUITextView color="B03" style={styles.text}>
        {description ?? texts.empty_description}
      </ZUITextView>
    </EmptyView>
  );
}

/**
 * Needs nothing from the theme, so it is a plain object; `as const` keeps values such as 'center'
 * literal for the style types.
 */
const styles = {
  block: { flexGrow: 0, justifyContent: 'center', minHeight: 300, paddingHorizontal: 0 },
  text: { textAlign: 'center' },
} as const;
