import { Linking } from 'react-native';

export const openPage = (url: string): Promise<void> => Linking.openURL(url);
