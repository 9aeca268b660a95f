const listeners = new Set<(url: string) => void>();
let initialLink: string | null = null;

/**
 * Links that survive the installation of the app. A deployment brings their service; until then nobody sends
 * one but the developer tools and the tests, and a link that carries its target is followed without asking.
 */
export const dynamicLinks = {
  getInitialLink: () => Promise.resolve(initialLink),
  /** Answers the function that ends it. */
  onLink: (listener: (url: string) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
  resolveLink: async (url: string) => {
    const target = new URL(url).searchParams.get('link');
    if (!target) throw new Error('Only the service knows where this link leads');
    return target;
  },

  setInitialLink: (url: string | null) => {
    initialLink = url;
  },
  openLink: (url: string) => listeners.forEach((listener) => listener(url)),
};
