/** The letters of Google's name in its colours. */
export const googleIcon =
  '<svg xmlns="http://www.w3.org/2000/svg" width="40" height="14" viewBox="0 0 40 14"><g fill="none" stroke-width="1.7"><path stroke="#4285F4" d="M8.6 2.6A4.4 4.4 0 1 0 9.4 6H5.2"/><circle stroke="#EA4335" cx="13.3" cy="7.3" r="2.5"/><circle stroke="#FBBC05" cx="19.9" cy="7.3" r="2.5"/><path stroke="#4285F4" d="M29 4.2v6.2a2.5 2.5 0 0 1-4.8 1M29 7.3a2.5 2.5 0 1 1-5 0 2.5 2.5 0 0 1 5 0z"/><path stroke="#34A853" d="M31.8.6v10"/><path stroke="#EA4335" d="M34.2 8.2l4.6-1.9a2.4 2.4 0 1 0-.2 2.4"/></g></svg>';

/** The tail of a speech bubble, in the bubble's colour. */
export const iconVector =
  '<svg xmlns="http://www.w3.org/2000/svg" width="24" height="23" viewBox="0 0 24 23"><path d="M0 0h24C21 9 13 19 3 23 5 14 4 6 0 0z"/></svg>';
