/** Lets some time pass, in milliseconds. */
export const pause = (time: number) => new Promise<void>((done) => void setTimeout(done, time));
