// Phones read barcodes by themselves.
export {};
