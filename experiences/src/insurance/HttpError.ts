import { type MessageDescriptor } from '@zelto/translations/message'

/**
 * The error with which a request of a website's client fails. `messageDescriptor` is the text for the person. `message` is
 * for logs, so it contains only the path and the status, and nothing personal.
 */
export class HttpError extends Error {
  override readonly name = 'HttpError'

  constructor(
    message: string,
    readonly messageDescriptor?: MessageDescriptor,
  ) {
    super(message)
  }
}
