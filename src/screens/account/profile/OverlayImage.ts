/** Waves in one colour across the width of the screen, under the customer's name. */
export const OverlayImage = (color: string) => `
<svg xmlns="http://www.w3.org/2000/svg" width="376" height="76" viewBox="0 0 376 76">
  <defs>
    <linearGradient id="wave" x1="0" y1="1" x2="1" y2="0">
      <stop offset="0" stop-color="${color}"/>
      <stop offset="1" stop-color="#FFFFFF"/>
    </linearGradient>
  </defs>
  <path fill="url(#wave)" d="M0 14C64-4 118 10 184 26S314 44 376 18V30C318 60 246 60 182 52S60 40 0 66Z"/>
  <path fill="${color}" d="M226 66C276 70 330 62 376 38V48C340 70 284 80 226 66Z"/>
</svg>`;
