import splash from '@/assets/lottie/splash-loader.json';
import Animation from '@/platform/Animation';

export default function SplashAnimation({ onFinish }: { onFinish?: () => void }) {
  return <Animation source={splash} size={190} loop={false} onFinish={onFinish} />;
}
