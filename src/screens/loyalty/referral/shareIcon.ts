/** Three dots, joined. */
export const shareIcon =
  '<svg xmlns="http://www.w3.org/2000/svg" width="18" height="18" viewBox="0 0 18 18" fill="none"><path d="M5 9l8-4.6M5 9l8 4.6" stroke="currentColor" stroke-width="1.5"/><g fill="currentColor"><circle cx="4.2" cy="9" r="2.7"/><circle cx="13.8" cy="3.6" r="2.7"/><circle cx="13.8" cy="14.4" r="2.7"/></g></svg>';
