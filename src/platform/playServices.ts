import { Platform } from 'react-native';

interface PlayServices {
  isAvailable: boolean;
  status: string;
}

/** Google's services on this phone; only Android has them, and not every Android phone. */
export async function getPlayServices(): Promise<PlayServices> {
  if (Platform.OS !== 'android') return { isAvailable: false, status: 'unsupported' };
  try {
    const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: false });
    return { isAvailable: true, status: 'available' };
  } catch (error) {
    return { isAvailable: false, status: String((error as { code?: unknown }).code) };
  }
}
