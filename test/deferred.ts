/** A promise that the test ends. */
export function deferred<Value = void>() {
  let resolve!: (value: Value) => void;
  const promise = new Promise<Value>(end => (resolve = end));
  return {promise, resolve};
}
