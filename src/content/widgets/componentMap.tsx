import type { ComponentType } from 'react';

import { ArticleIntro } from './ArticleIntro';
import { BannerIntro } from './BannerIntro';
import { CardWidget } from './CardWidget';
import { CarouselWidget } from './CarouselWidget';
import { ContentIntroCard } from './ContentIntroCard';
import { EventIntroListItem } from './EventIntroListItem';
import { Grid } from './Grid';
import { HighlightedArticleWidget } from './HighlightedArticleWidget';
import { HighlightedList } from './HighlightedList';
import { IntroListItem } from './IntroListItem';
import { ListWidget } from './ListWidget';
import { MultiRowCarouselWidget } from './MultiRowCarouselWidget';
import { PersonIntroWidget } from './PersonIntroWidget';
import { StandingInstructionCardHome } from './StandingInstructionCardHome';
import { VideoIntroCard } from './VideoIntroCard';
import type { DrawnWidgetProps } from './widget.types';

/** What the server can ask for. */
export const componentMap = {
  CARD_WIDGET: CardWidget,
  GRID_WIDGET: Grid,
  MULTI_ROW_CAROUSEL_WIDGET: MultiRowCarouselWidget,
  LIST_WIDGET: ListWidget,
  SECTION_WIDGET: (props) => <ListWidget {...props} isSectionWidget />,
  HIGHLIGHTED_LIST_WIDGET: HighlightedList,
  CAROUSEL_WIDGET: CarouselWidget,
  CONTENT_INTRO_WIDGET: ContentIntroCard,
  VIDEO_INTRO_WIDGET: VideoIntroCard,
  EVENT_INTRO_LIST_WIDGET: EventIntroListItem,
  ARTICLE_INTRO_LIST_WIDGET: (props) => (
    <IntroListItem {...props} widgetName="ARTICLE_INTRO_LIST_WIDGET" />
  ),
  VIDEO_INTRO_LIST_WIDGET: (props) => (
    <IntroListItem {...props} widgetName="VIDEO_INTRO_LIST_WIDGET" />
  ),
  PERSON_INTRO_WIDGET: PersonIntroWidget,
  HIGHLIGHTED_ARTICLE_WIDGET: HighlightedArticleWidget,
  ARTICLE_INTRO_WIDGET: ArticleIntro,
  BANNER_INTRO_LIST_WIDGET: BannerIntro,
  RECURRING_TRANSFER_BANNER_WIDGET: StandingInstructionCardHome,
  RECURRING_TRANSFER_WIDGET: StandingInstructionCardHome,
} satisfies Record<string, ComponentType<DrawnWidgetProps>>;

export type WidgetType = keyof typeof componentMap;
