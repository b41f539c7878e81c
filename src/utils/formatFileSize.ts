const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB'];

/** "1.5 KB" for 1536. */
export function formatFileSize(bytes: number): string {
  const unit = bytes < 1 ? 0 : Math.floor(Math.log(bytes) / Math.log(1024));
  return `${Number((bytes / 1024 ** unit).toFixed(2))} ${UNITS[unit]}`;
}
