import { useState } from 'react';

import first from '@/assets/lottie/onb_first.json';
import second from '@/assets/lottie/onb_second.json';
import third from '@/assets/lottie/onb_third.json';
import Animation from '@/platform/Animation';

const animations = [first, second, third];

/** One after the other, again and again. Each begins and ends with an empty stage. */
export default function FrameAnimations({ size }: { size: number }) {
  const [index, setIndex] = useState(0);
  const source = animations[index];
  return (
    source && (
      <Animation
        key={index}
        source={source}
        size={size}
        loop={false}
        onFinish={() => setIndex((index + 1) % animations.length)}
      />
    )
  );
}
