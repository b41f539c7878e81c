import type { Page } from 'playwright-core';

/** Holds a picture before the device's camera; without one the camera sees a white wall. */
export const showToCamera = (page: Page, picture = '') =>
  page.addInitScript((address) => {
    const image = Object.assign(new Image(), { src: address });
    navigator.mediaDevices.getUserMedia = async () => {
      const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 });
      const pen = canvas.getContext('2d')!;
      setInterval(() => {
        pen.fillStyle = '#fff';
        pen.fillRect(0, 0, 640, 480);
        if (image.naturalWidth > 0)
          pen.drawImage(image, (640 - image.width) / 2, (480 - image.height) / 2);
      }, 50);
      return canvas.captureStream();
    };
  }, picture);
