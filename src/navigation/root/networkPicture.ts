/** A cloud that nothing reaches. */
export const networkPicture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100" fill="none">
<circle cx="50" cy="50" r="46" fill="#F1F3F8"/>
<path d="M33 66a13 13 0 0 1-1-26 19 19 0 0 1 36-3 15 15 0 0 1 1 29Z" fill="#FFFFFF" stroke="#8A94A8" stroke-width="3" stroke-linejoin="round"/>
<path d="M43 46l14 14M57 46L43 60" stroke="#D93843" stroke-width="4" stroke-linecap="round"/>
</svg>`;
