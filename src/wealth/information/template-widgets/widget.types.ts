import type { ComponentType } from 'react';
import type { LayoutChangeEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

// Styles that the server sends are laid over those of the widget.
type BoxStyle = StyleProp<ViewStyle>;
type LabelStyle = StyleProp<TextStyle>;

/** What a sheet explains. */
export interface WidgetTooltip {
  title?: string;
  content?: string;
}

interface WidgetHeader {
  title?: string;
  style?: LabelStyle;
  tooltip?: WidgetTooltip;
}

/** A fact. Accordions have only label and value: a question and its answer. */
export interface KeyValueEntry {
  label?: string;
  labelStyle?: LabelStyle;
  value?: string;
  valueStyle?: LabelStyle;
  tooltip?: WidgetTooltip;
}

export interface DocumentLink {
  /** Of a PDF file */
  url?: string;
  label: string;
}

/** One piece of the page about a portfolio, as the server describes it. What stands in `data` depends on the type. */
export interface WidgetConfig {
  type: string;
  header?: WidgetHeader;
  data?: {
    fundManagerLogo?: string;
    portfolioName?: string;
    badges?: string[];
    bulletPoints?: string[];
    text?: string;
    label?: string;
    value?: string;
    values?: KeyValueEntry[];
    links?: DocumentLink[];
    labelStyle?: LabelStyle;
    url?: string;
    documentTitle?: string;
    imageUrl?: string;
    /** Brings a button that copies the value. */
    isCopyable?: boolean;
    style?: BoxStyle & LabelStyle;
  };
  style?: BoxStyle;
  content?: WidgetConfig[];
  testID?: string;
}

/** What the page, or the widget around it, passes to a widget. */
export interface DrawerProps {
  portfolioType?: string;
  onHeaderWidgetLayout?: (event: LayoutChangeEvent) => void;
  setTabSectionYCoordinates?: (index: number, y: number) => void;
  index?: number;
  style?: BoxStyle;
}

export type TemplateComponent = ComponentType<DrawerProps>;

export interface TemplateWidgetProps extends Omit<WidgetConfig, 'type' | 'content'>, DrawerProps {
  /** What it holds, ready to be drawn. */
  contentComponents: TemplateComponent[];
  /** Closes the page. */
  onDismiss?: (isDone: boolean) => void;
}
