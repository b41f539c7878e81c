const line =
  'fill="none" stroke="currentColor" stroke-width="1.4" stroke-linecap="round" stroke-linejoin="round"';

export const cameraIcon = `<svg xmlns="http://www.w3.org/2000/svg" width="19" height="18" viewBox="0 0 19 18"><path ${line} d="M2.5 5.5h2.6l1.3-2.2h6.2l1.3 2.2h2.6c.6 0 1 .4 1 1v7.7c0 .6-.4 1-1 1h-14c-.6 0-1-.4-1-1V6.5c0-.6.4-1 1-1z"/><circle ${line} cx="9.5" cy="10" r="2.8"/></svg>`;

export const refreshingIcon =
  '<svg xmlns="http://www.w3.org/2000/svg" width="25" height="24" viewBox="0 0 25 24"><path fill="none" stroke="#E84E49" stroke-width="2" stroke-linecap="round" stroke-linejoin="round" d="M20 12a7.5 7.5 0 1 1-2.4-5.5M20 3.5v4h-4"/></svg>';
