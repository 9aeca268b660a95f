import { createIcon, phosphor } from '@/forms-charts/icons/createIcon';
import { regular } from '@/forms-charts/icons/phosphor/question';
import {
  BulletPoint,
  type BulletPointProps,
} from '@/onboarding/declarations/contracts/BulletPoint';

const Question = createIcon(regular, phosphor);

/** One line of an agreement on the older screens. */
export function BulletPoints(props: BulletPointProps) {
  return <BulletPoint {...props} underlineLinks tooltipIcon={Question} />;
}
