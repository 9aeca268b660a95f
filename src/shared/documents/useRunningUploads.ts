import { useState } from 'react';

/** Whether any upload of a form runs. Each of its controls gets `onUploadingChange`. */
export function useRunningUploads() {
  const [count, setCount] = useState(0);
  return {
    isUploading: count > 0,
    onUploadingChange: (isUploading: boolean) => setCount((was) => was + (isUploading ? 1 : -1)),
  };
}
