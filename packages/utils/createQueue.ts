import { noop } from './noop'

/**
 * Creates a function that runs tasks one after the other, each once all earlier ones have ended or failed. It returns the
 * task's own result.
 */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve()
  return <Result>(task: () => Promise<Result>) => {
    const result = last.then(task)
    last = result.catch(noop)
    return result
  }
}
