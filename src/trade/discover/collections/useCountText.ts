import { useActTranslations } from '@/localisation/context';
import { interpolate } from '@/localisation/interpolate';

/** "8 securities" */
export function useCountText(count: number) {
  const { collection_screen, discover_screen } = useActTranslations();
  return count === 1
    ? collection_screen.one_security_text
    : interpolate(discover_screen.securities_text, { count });
}
