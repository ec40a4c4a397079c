/** Thrown where a call is refused. Each side of the back end wraps the text in its own form of error body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** The whole body, where one call answers in another form than the rest. */
    readonly body?: unknown,
  ) {
    super(message)
  }
}
