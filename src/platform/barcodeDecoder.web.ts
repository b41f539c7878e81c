import { Asset } from 'expo-asset';

/**
 * Many browsers read no barcodes. The decoder that does it for them comes with the app: the package itself would fetch
 * it from a public server. It is told so long before the camera has its first picture.
 */
async function prepareDecoder() {
  const { prepareZXingModule } = await import('barcode-detector');
  const decoder = Asset.fromModule(require('zxing-wasm/reader/zxing_reader.wasm') as number).uri;
  prepareZXingModule({
    overrides: {
      locateFile: (file: string, folder: string) =>
        file.endsWith('.wasm') ? decoder : folder + file,
    },
  });
}
if (!('BarcodeDetector' in globalThis)) prepareDecoder().catch(() => {});
