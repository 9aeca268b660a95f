/** A page is up to date once it is loaded again. */
export const checkUpdate = () => {
  location.reload();
  return Promise.resolve(true);
};
export const openStorePage: (store: string) => Promise<boolean> = checkUpdate;
