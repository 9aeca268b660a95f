/** The page stands still until it is closed, so what is on its way to the screen goes first. */
export const showAlert = (title: string) => void setTimeout(() => window.alert(title));
