/** Thrown to refuse a request. The website and the enrollment portal each put the message into their own error body. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** The whole body, for requests whose errors have another form. */
    readonly body?: unknown,
  ) {
    super(message)
  }
}
