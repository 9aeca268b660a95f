import { dialogStyle } from './pageDialog';
import type { OpenSupportChat } from './supportChat.types';

const style = {
  ...dialogStyle,
  width: 'min(390px, calc(100vw - 32px))',
  height: 'min(640px, calc(100vh - 32px))',
  padding: '0',
  // As the page in it.
  colorScheme: 'light',
};
const closeStyle = {
  font: 'inherit',
  minWidth: '44px',
  height: '44px',
  padding: '0 16px',
  border: '0',
  background: 'none',
  color: 'inherit',
  cursor: 'pointer',
};

/** The browser keeps the focus in a dialog, and Escape closes it. */
export const openSupportChat: OpenSupportChat = (url, closeLabel) => {
  const panel = document.createElement('dialog');
  const close = document.createElement('button');
  close.textContent = closeLabel;
  close.onclick = () => panel.close();
  const page = document.createElement('iframe');
  page.src = url;
  page.title = 'Support';
  panel.setAttribute('aria-label', page.title);
  Object.assign(panel.style, style);
  Object.assign(close.style, closeStyle);
  Object.assign(page.style, {
    display: 'block',
    width: '100%',
    height: 'calc(100% - 44px)',
    border: '0',
  });
  panel.append(close, page);
  document.body.append(panel);
  return new Promise((resolve) => {
    panel.onclose = () => {
      panel.remove();
      resolve();
    };
    panel.showModal();
  });
};
