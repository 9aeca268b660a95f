import type { ComponentType } from 'react';

import type { Navigate } from '@/app/navigation/routeParams';
import type { ContentWidget } from '@/content/store/slice';

export interface WidgetProps {
  data: ContentWidget;
  /** It stands on the home or in a carousel; its events then belong to the home. */
  isFromHome?: boolean;
  /** False for the first of each three in a list of several rows. */
  isFirstItem?: boolean;
  isLastItem?: boolean;
  /** The reader is in the middle of the item after this one. */
  isNextInProgress?: boolean;
  /** Told of a press; the widget follows its link by itself. */
  onPress?: () => void;
  showStatus?: boolean;
  /** It stands at the foot of an article. */
  isInNextSection?: boolean;
  /** The video that is played above the list. */
  inProgressVideo?: boolean;
  isAdviceVideo?: boolean;
}

/** What the renderer gives to each widget beside the caller's. */
export interface DrawnWidgetProps extends WidgetProps {
  navigate: Navigate;
  /** Draws what a container holds. */
  Item: ComponentType<WidgetProps>;
}
