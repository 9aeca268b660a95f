import brand from '@/assets/lottie/brand-loader.json';
import Animation from '@/platform/Animation';

export default function BrandAnimation() {
  return <Animation source={brand} size={80} />;
}
