/** The id of the text for a submit that a server has refused. */
export const getErrorMessageKeyFromStatusCode = (status?: number) =>
  status === 400 ? 'error400StatusCodeSubmit' : 'internalServerError'
