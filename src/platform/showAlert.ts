import { Alert } from 'react-native';

/** The system's own alert. It stays, whichever screen goes meanwhile. */
export const showAlert = (title: string) => Alert.alert(title);
