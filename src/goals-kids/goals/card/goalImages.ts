/*
 * Holds the drawings for goals, an icon for each type and a picture for when there is none. They
 * are created once, when the module loads, and the card and the goals screen share them.
 */
import { createDrawing } from '@/assets/vectors/createDrawing';
import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import { regular as binoculars } from '@/forms-charts/icons/phosphor/binoculars';
import { regular as house } from '@/forms-charts/icons/phosphor/house-line';
import { regular as island } from '@/forms-charts/icons/phosphor/island';
import { regular as target } from '@/forms-charts/icons/phosphor/target';
import type { GoalType } from '@/goals-kids/store/goalSlice';

/**
 * As a Record over GoalType it has to name each type, so a new one without an icon fails the type
 * check.
 */
export const goalImages: Record<GoalType, IconComponent> = {
  RETIREMENT: createIcon(island, phosphor),
  HOUSE: createIcon(house, phosphor),
  FUTURE: createIcon(binoculars, phosphor),
  OTHER: createIcon(target, phosphor),
};

/** A flag on a hill that nobody has climbed yet. */
export const NoGoalDrawing = createDrawing(
  [62, 62, 18],
  [
    ['M108 128V44', 'primaryOnContainer', 4],
    ['M110 46c14-8 24 8 42 0v30c-18 8-28-8-42 0z', 'primaryPrimary'],
    ['M84 132c8-12 40-12 48 0z', 'primaryOnFixedVariant'],
  ],
);
