/** On a computer the app stands beside the page with the sign-in codes, and its camera sees the one that is marked. */
export const phone = `<link rel="stylesheet" href="/phone.css"><style>
  .phone, .withPhone { display: none; }
  @media (min-width: 900px) and (pointer: fine) {
    body { margin-right: max(470px, 50% - 90px); }
    .phone { display: block; left: auto; right: max(40px, 50% - 520px); }
    .withPhone { display: block; }
    .alone { display: none; }
    .held img { outline: 4px solid #2f5d50; }
  }
</style>
<iframe class="phone" title="Phone"></iframe>
<script>
  const phone = document.querySelector('iframe');
  const codes = [...document.querySelectorAll('a[download]')];
  let held = codes[0];
  let seen;
  const hold = (code) => {
    held.className = '';
    held = code;
    held.className = 'held';
    seen = new Image();
    seen.src = held.href + '?' + Date.now(); // each works once, so the camera sees a new one
  };
  const film = async () => {
    hold(held);
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
    const pen = canvas.getContext('2d');
    const picture = canvas.captureStream();
    const drawing = setInterval(() => {
      pen.fillStyle = '#fff';
      pen.fillRect(0, 0, 640, 480);
      if (seen.naturalWidth) pen.drawImage(seen, (640 - seen.width) / 2, (480 - seen.height) / 2);
      if (picture.getTracks()[0].readyState === 'ended') clearInterval(drawing);
    }, 100);
    return picture;
  };
  if (getComputedStyle(phone).display !== 'none') {
    hold(held);
    for (const code of codes)
      code.onclick = (event) => {
        event.preventDefault();
        hold(code);
      };
    phone.src = '/';
    // Before anybody can press, also when the app loads anew. Without https a browser has no cameras of its own.
    const mediaDevices = { value: { getUserMedia: film }, configurable: true };
    const giveCamera = () => Object.defineProperty(phone.contentWindow.navigator, 'mediaDevices', mediaDevices);
    setInterval(giveCamera, 100);
    setInterval(async () => {
      const list = document.getElementById('mails');
      const now = await (await fetch('/demo/merchants/mails')).text();
      if (list.innerHTML !== now) list.innerHTML = now; // else what is marked to be copied stays so
    }, 2000);
  }
  matchMedia('(min-width: 900px) and (pointer: fine)').onchange = () => location.reload();
</script>`;
