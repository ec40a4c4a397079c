/**
 * The key of the error text for a submit that has failed, by the HTTP status of the response. Without a response there is no
 * status.
 */
export const getErrorMessageKeyFromStatusCode = (status?: number) =>
  status === 400 ? 'error400StatusCodeSubmit' : 'internalServerError'
