import { Linking } from 'react-native';

/** Addresses that the phone opens with the app instead of a browser. */
export const systemLinks = {
  getInitialURL: () => Linking.getInitialURL(),
  /** Answers the function that ends it. */
  onURL: (listener: (url: string) => void) => {
    const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
};
