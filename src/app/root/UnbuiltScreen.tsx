import { useRoute } from '@react-navigation/native';

import { DeadEnd } from '@/app/errors/DeadEnd';
import { navigationRef } from '@/app/navigation/navigation';
import { useTranslations } from '@/localisation/context';

/** Stands in for screens that this version doesn't have yet. */
export function UnbuiltScreen() {
  const { name } = useRoute();
  const { title, description, back_cta } = useTranslations().unbuilt_screen;
  const back = { text: back_cta, leave: () => navigationRef.goBack() };
  return (
    <DeadEnd
      title={title}
      description={description}
      back={navigationRef.canGoBack() ? back : undefined}
      testID={`unbuilt_${name}`}
    />
  );
}
