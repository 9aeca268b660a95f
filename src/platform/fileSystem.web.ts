import type { FileSystem } from './fileSystem.types';
import { mimeTypeOf } from './mimeTypes';

/** A page sees no folders: what it has written lies in memory under its address. */
const files = new Map<string, Blob>();

/** Pictures that were chosen or taken have an address of the browser's own. */
const find = async (address: string) =>
  files.get(address) ?? (await fetch(address.replace(/^file:\/\/(?=blob:|data:)/, ''))).blob();

/** The browser may take a while to read it. */
function withAddress(file: Blob, hand: (url: string) => void) {
  const url = URL.createObjectURL(file);
  hand(url);
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}

function download(address: string, file: Blob) {
  const link = document.createElement('a');
  link.download = decodeURIComponent(address.split('/').at(-1) ?? '');
  withAddress(file, (url) => {
    link.href = url;
    link.click();
  });
}

const downloads = '/downloads';

export const fileSystem: FileSystem = {
  downloads,
  documents: '/documents',
  askToWrite: () => Promise.resolve('granted'),

  write: (address, content) => {
    const file = new Blob([content], { type: mimeTypeOf(address) });
    files.set(address, file);
    if (address.startsWith(downloads)) download(address, file);
    return Promise.resolve();
  },

  open: async (address) => {
    const file = await find(address);
    withAddress(file, (url) => {
      // After a slow answer the browser may take the new tab for an advertisement.
      if (!window.open(url)) download(address, file);
    });
  },

  saveToPhotos: async (address) => {
    download(address, await find(address));
    return true;
  },

  remove: (address) => void files.delete(address),

  move: async (from, to) => {
    files.set(to, await find(from));
    files.delete(from);
  },

  getSize: async (address) => (await find(address)).size,
  clear: () => files.clear(),
};
