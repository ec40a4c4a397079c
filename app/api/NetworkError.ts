import { type EnrollmentErrorBody } from '@zelto/wire/errors'
import { RequestFailure } from './RequestFailure'

/** The enrollment portal has refused a request. The portal's message is in another place of the body than the patient API's. */
export class NetworkError extends RequestFailure {
  override name = 'NetworkError'
  constructor(
    readonly url: string,
    details: RequestFailure['details'],
  ) {
    super(details)
    this.message = this.error ?? 'Unknown Error'
  }
  override get error() {
    return (this.details.body as Partial<EnrollmentErrorBody> | undefined)?.error?.message
  }
}
