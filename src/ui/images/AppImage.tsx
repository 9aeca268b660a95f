import { Image, ImageBackground, type ImageBackgroundProps, type ImageProps } from 'expo-image';

import { getBaseApiUrls, getUATToken } from '@/app/request/urls/selectors';
import { IS_BUILD_FOR_STORE } from '@/constants/build';
import { uatTokenHeaderKey } from '@/constants/headers';
import { APP_BASE_URL } from '@/constants/links';
import { useAppSelector } from '@/store/hooks';
import { originOf } from '@/utils/url';

type Source = ImageProps['source'];

/** Test environments ask for their token with pictures too. It goes to our own hosts only. */
export function useSource(source: Source): Source {
  const token = useAppSelector(getUATToken);
  const services = useAppSelector(getBaseApiUrls);
  if (IS_BUILD_FOR_STORE || !token || !source || typeof source !== 'object') return source;
  if (!('uri' in source) || !source.uri) return source;
  const origin = originOf(source.uri);
  const isOurs = [...Object.values(services), APP_BASE_URL].some((url) => originOf(url) === origin);
  if (!isOurs) return source;
  return { ...source, headers: { ...source.headers, [uatTokenHeaderKey]: token } };
}

/** A picture without a text is decoration: an empty one makes screen readers pass over it. */
const textOf = ({ accessibilityLabel, alt }: Pick<ImageProps, 'accessibilityLabel' | 'alt'>) =>
  accessibilityLabel ?? alt ?? '';

export function AppImage(props: ImageProps) {
  return <Image {...props} accessibilityLabel={textOf(props)} source={useSource(props.source)} />;
}

/** Lays its children over the picture. */
export function AppImageBackground(props: ImageBackgroundProps) {
  return (
    <ImageBackground
      {...props}
      accessibilityLabel={textOf(props)}
      source={useSource(props.source)}
    />
  );
}
