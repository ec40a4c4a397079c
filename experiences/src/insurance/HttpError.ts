import { type MessageDescriptor } from '@zelto/translations/message'

/**
 * What a call of a web portal's client fails with. The message has only the path and the status: it may get into logs,
 * where nothing personal belongs. `messageDescriptor` is what the person reads.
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
