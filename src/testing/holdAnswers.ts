import { routes } from '../../demo/routes';

/**
 * Keeps what the demo answers at this path back until the function that it gives is called. Needs a
 * `jest.restoreAllMocks()` after each test.
 */
export function holdAnswers(path: string) {
  let letGo = () => {};
  const free = new Promise<void>((done) => {
    letGo = done;
  });
  for (const route of routes) {
    const { answer } = route;
    jest.spyOn(route, 'answer').mockImplementation(async (call) => {
      if (call.url.pathname.includes(path)) await free;
      return answer(call);
    });
  }
  return letGo;
}
