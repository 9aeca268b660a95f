/*
 * Turns the configuration of a page into React components, one level at a time. Each item becomes
 * a component that looks up its widget by type, builds the components of its own content on first
 * render and hands them over as contentComponents. Errors are caught per item by LeaveOutBroken,
 * which wraps each widget.
 */
import { type ComponentType, useState } from 'react';

import { LeaveOutBroken } from '@/app/errors/LeaveOutBroken';

import { AccordionWidget } from './AccordionWidget';
import { BadgeListWidget } from './BadgeListWidget';
import { BulletPointsWidget } from './BulletPointsWidget';
import { CutoffDateWidget } from './CutoffDateWidget';
import { DocumentsListWidget } from './DocumentsListWidget';
import { DownloadWidget } from './DownloadWidget';
import { HeaderWidget } from './HeaderWidget';
import { KeyValueWidget } from './KeyValueWidget';
import { PresentationButtonWidget } from './PresentationButtonWidget';
import { TabBarWidget } from './TabBarWidget';
import { TabSectionWidget } from './TabSectionWidget';
import { TabsWidget } from './TabsWidget';
import { TextWidget } from './TextWidget';
import { TileListWidget } from './TileListWidget';
import { TileWidget } from './TileWidget';
import { TimelineWidget } from './TimelineWidget';
import { TopSectionWidget } from './TopSectionWidget';
import type {
  DrawerProps,
  TemplateComponent,
  TemplateWidgetProps,
  WidgetConfig,
} from './widget.types';

/**
 * The keys are matched against the type of an item. With satisfies each entry is checked as a
 * widget while the exact keys are kept, which isKnown relies on.
 */
export const widgets = {
  TOP_SECTION_WIDGET: TopSectionWidget,
  HEADER_WIDGET: HeaderWidget,
  BADGE_WIDGET: BadgeListWidget,
  BULLET_LIST_WIDGET: BulletPointsWidget,
  DATA_TILE_LIST_WIDGET: TileListWidget,
  DATA_TILE_WIDGET: TileWidget,
  PRESENTATION_BUTTON_WIDGET: PresentationButtonWidget,
  TAB_WIDGET: TabsWidget,
  TAB_SECTION_WIDGET: TabSectionWidget,
  TEXT_WIDGET: TextWidget,
  IMAGE_WIDGET: DownloadWidget,
  KEY_VALUE_WIDGET: KeyValueWidget,
  TIMELINE_WIDGET: TimelineWidget,
  DOCUMENT_LIST_WIDGET: DocumentsListWidget,
  ACCORDION_WIDGET: AccordionWidget,
  CUTOFF_DATE_WIDGET: CutoffDateWidget,
} satisfies Record<string, ComponentType<TemplateWidgetProps>>;

/**
 * Asks for own keys, so a type such as "constructor" isn't taken for a widget through the
 * prototype.
 */
const isKnown = (type: string): type is keyof typeof widgets => Object.hasOwn(widgets, type);

/**
 * The components of a page, in order. Ahead of each set of tabs stands their bar, which the page draws a second time
 * when it has scrolled out of sight. What this version doesn't know draws nothing, but keeps its place.
 */
export function addComponentToTemplate(
  items: readonly WidgetConfig[] | null | undefined,
  onDismiss?: TemplateWidgetProps['onDismiss'],
): TemplateComponent[] {
  // Null or undefined items give an empty list. Each call makes new component types, which React
  // mounts afresh, so a caller that renders the result has to keep it between renders.
  return (items ?? []).flatMap(({ type, content, ...item }) => {
    function TemplateItem(drawer: DrawerProps) {
      // Made once, or the widgets in it would forget what is open.
      const [contentComponents] = useState(() => addComponentToTemplate(content, onDismiss));
      // Comes after useState, so the hook runs for unknown types as well.
      if (!isKnown(type)) return null;
      const Widget: ComponentType<TemplateWidgetProps> = widgets[type];
      // The order of the props decides: what the parent passes while drawing overrides the
      // configuration, such as the style with opacity 0 from TileListWidget, and onDismiss comes
      // last.
      return (
        <LeaveOutBroken type={type}>
          <Widget
            {...item}
            contentComponents={contentComponents}
            {...drawer}
            onDismiss={onDismiss}
          />
        </LeaveOutBroken>
      );
    }
    // A page of TOP_SECTION_WIDGET and TAB_WIDGET thus gives three components, so places in the
    // result can differ from places in items.
    return type === 'TAB_WIDGET'
      ? [TabBarWidget as TemplateComponent, TemplateItem]
      : [TemplateItem];
  });
}
