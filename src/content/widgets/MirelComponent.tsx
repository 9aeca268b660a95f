import { memo } from 'react';

import { LeaveOutBroken } from '@/app/errors/LeaveOutBroken';
import { useAppNavigation } from '@/app/navigation/useAppNavigation';

import { componentMap, type WidgetType } from './componentMap';
import type { WidgetProps } from './widget.types';

const isKnown = (type: string): type is WidgetType => Object.hasOwn(componentMap, type);

/** Videos that were live once are drawn as events. */
const typeOf = ({ type, variant }: WidgetProps['data']) =>
  type === 'VIDEO_INTRO_LIST_WIDGET' && variant === 1 ? 'EVENT_INTRO_LIST_WIDGET' : type;

/** Draws one record of a page that the server describes; nothing for a type that this version doesn't know. */
export const MirelComponent = memo(function MirelComponent({ data, ...rest }: WidgetProps) {
  const { navigate } = useAppNavigation();
  const type = typeOf(data);
  if (!isKnown(type)) return null;
  const Widget = componentMap[type];
  return (
    <LeaveOutBroken type={type}>
      <Widget
        {...rest}
        data={type === data.type ? data : { ...data, type }}
        navigate={navigate}
        Item={MirelComponent}
      />
    </LeaveOutBroken>
  );
});
