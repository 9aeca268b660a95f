/** The only functions of it that the app calls itself. */
declare module 'react-dom' {
  export function createPortal(
    children: import('react').ReactNode,
    container: Element,
  ): import('react').ReactPortal;
  export function flushSync(update: () => void): void;
}
