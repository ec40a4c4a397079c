import { noop } from './noop'

/** Gives a function that starts each task once all earlier ones have ended, and gives what the task gives. */
export const createQueue = () => {
  let last: Promise<unknown> = Promise.resolve()
  return <Result>(task: () => Promise<Result>) => {
    const result = last.then(task)
    last = result.catch(noop)
    return result
  }
}
