/** Starts the app's code afresh. */
export const restartApp = () => {
  location.reload();
  return Promise.resolve();
};
