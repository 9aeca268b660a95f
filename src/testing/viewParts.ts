import { View } from 'react-native';

interface Fiber {
  type: unknown;
  stateNode: unknown;
  alternate: Fiber | null;
  return: Fiber | null;
  child: Fiber | null;
  sibling: Fiber | null;
  memoizedProps: unknown;
}
interface Part {
  nodeType: number;
  textContent: string;
  childNodes: Part[];
}

/** React draws by turns in two trees, and a view knows its place in one of them. */
function inLatestTree(fiber: Fiber): Fiber | null {
  if (!fiber.return) return (fiber.stateNode as { current: Fiber }).current;
  let found = inLatestTree(fiber.return)?.child ?? null;
  while (found && found !== fiber && found !== fiber.alternate) found = found.sibling;
  return found;
}

function partsIn({ child }: Fiber): Part[] {
  const parts: Part[] = [];
  for (let fiber = child; fiber; fiber = fiber.sibling) {
    const { type, memoizedProps: text } = fiber;
    const childNodes = partsIn(fiber);
    if (typeof text === 'string') parts.push({ nodeType: 3, textContent: text, childNodes });
    else if (typeof type !== 'string') parts.push(...childNodes);
    else {
      const textContent = childNodes.map((part) => part.textContent).join('');
      parts.push({ nodeType: 1, textContent, childNodes });
    }
  }
  return parts;
}

/** On a phone, a view knows what is in it. The preset's views don't. */
Object.defineProperty(View.prototype, 'childNodes', {
  get(this: { _reactInternals: Fiber }) {
    const fiber = inLatestTree(this._reactInternals);
    return fiber ? partsIn(fiber) : [];
  },
});
