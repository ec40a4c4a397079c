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

/** For a change that was made to an older version than the one that is stored. */
export const refuseOutdated = () => {
  throw new Refusal(409, 'Somebody else has changed this in the meantime.')
}
