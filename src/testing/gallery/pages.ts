import type { ComponentType } from 'react';

type Page = () => Promise<{ default: ComponentType }>;

/** The gallery's pages; each shows one family of the kit in its states. */
export const pages: Record<string, Page | undefined> = {
  text: () => import('./Text'),
  pictures: () => import('./Pictures'),
  lists: () => import('./Lists'),
  html: () => import('./Html'),
  words: () => import('./Words'),
  uploads: () => import('./Uploads'),
  buttons: () => import('./Buttons'),
  inputs: () => import('./Inputs'),
  display: () => import('./Display'),
  calendars: () => import('./Calendars'),
  sheets: () => import('./Sheets'),
  choices: () => import('./Choices'),
  icons: () => import('./Icons'),
  toasts: () => import('./Toasts'),
  navigation: () => import('./Navigation'),
};
