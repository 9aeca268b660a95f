import { createIcon, type IconComponent, phosphor } from '@/forms-charts/icons/createIcon';
import * as article from '@/forms-charts/icons/phosphor/article';
import * as calendar from '@/forms-charts/icons/phosphor/calendar-blank';
import * as arrow from '@/forms-charts/icons/phosphor/caret-right';
import * as clock from '@/forms-charts/icons/phosphor/clock';
import * as play from '@/forms-charts/icons/phosphor/play-circle';
import { ZUIIcon, type ZUIIconProps } from '@/ui/surfaces/ZUIIcon';

/** The names by which the server asks for an icon. */
const icons = new Map<string, IconComponent>([
  ['article', createIcon(article.regular, phosphor)],
  ['date', createIcon(calendar.regular, phosphor)],
  ['navigate', createIcon(arrow.regular, phosphor)],
  ['time', createIcon(clock.regular, phosphor)],
  ['video', createIcon(play.fill, phosphor)],
]);

interface WidgetIconProps extends Omit<ZUIIconProps, 'source'> {
  name: string;
}

/** Nothing for a name that the app doesn't know. */
export const WidgetIcon = ({ name, ...rest }: WidgetIconProps) => (
  <ZUIIcon source={icons.get(name)} {...rest} />
);
