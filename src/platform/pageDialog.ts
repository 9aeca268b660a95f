/** What the dialogs that this layer draws into a page have in common. */
export const dialogStyle = {
  boxSizing: 'border-box',
  border: '0',
  borderRadius: '16px',
  fontFamily: 'Montserrat-Regular, sans-serif',
  // The app's own layers have taken the browser's veil away.
  boxShadow: '0 0 0 100vmax #060F1E99',
};
