import type { Device } from './device.mts';
import { textOf, type View, type Views } from './native/views.mts';

const isText = ({ type }: View) => type === 'RCTText' || type === 'RCTSelectableText';
const isField = ({ type }: View) => type.includes('TextInput');

/** The views in sight, each before those in it. Of screens on top of each other it is the last. */
function inSight(views: View[]): View[] {
  return views
    .filter(({ props }) => props.display !== 'none' && props.activityState !== 0)
    .flatMap((view) => [
      view,
      ...inSight(view.type === 'RNSScreenStack' ? view.children.slice(-1) : view.children),
    ]);
}

/** In milliseconds */
const PATIENCE = 20_000;
const pause = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

/** What a customer reads and does on the phone. Things are found by test id, label or text. */
export function createScreen({ requests }: Device, { roots, send, isResting }: Views) {
  const all = () => inSight([...roots.values()].flat());
  const find = (name: string | RegExp) => {
    const isMeant = (text: unknown) =>
      typeof text === 'string' && (name instanceof RegExp ? name.test(text) : name === text);
    return all().findLast(
      (view) =>
        isMeant(view.props.testID) ||
        isMeant(view.props.accessibilityLabel) ||
        (isText(view) && isMeant(textOf(view))),
    );
  };
  const texts = () =>
    all()
      .filter(isText)
      .map(textOf)
      .filter((text) => text !== '');
  /** Waits for a view, and answers it. */
  const until = async (name: string | RegExp) => {
    const end = Date.now() + PATIENCE;
    for (;;) {
      const view = find(name);
      if (view) return view;
      if (Date.now() > end) throw new Error(`${name} didn’t come: ${texts().join(' | ')}`);
      await pause(20);
    }
  };
  /** What has been asked for is there and drawn. Some pages never rest. */
  const rest = async () => {
    await pause(50);
    for (let turn = 0; turn < 100 && !(requests.size === 0 && isResting()); turn++) await pause(20);
  };
  const press = async (name: string | RegExp) => {
    const view = await until(name);
    const touch = {
      identifier: 0,
      pageX: 5,
      pageY: 5,
      locationX: 5,
      locationY: 5,
      target: view.tag,
    };
    const event = () => ({ changedTouches: [{ ...touch, timestamp: Date.now() }], touches: [] });
    send(view, 'topTouchStart', { ...event(), touches: [touch] });
    await pause(150);
    send(view, 'topTouchEnd', event());
  };
  const type = async (name: string, text: string) => {
    const field = inSight([await until(name)]).find(isField);
    if (!field) throw new Error(`Nothing can be typed into ${name}`);
    send(field, 'topFocus');
    send(field, 'topChange', { text, eventCount: 1 });
    send(field, 'topBlur');
  };
  return { texts, until, rest, press, type };
}
