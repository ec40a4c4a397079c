/** Throw it in a route to refuse the request. Each server puts the message into an error body of its own form. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    message: string,
    /** The whole body, for a route whose errors have another form. */
    readonly body?: unknown,
  ) {
    super(message)
  }
}

/** Refuses a change that was made to an older version of the data than the stored one. */
export const throwVersionConflict = () => {
  throw new HttpError(409, 'Somebody else has changed this in the meantime.')
}
