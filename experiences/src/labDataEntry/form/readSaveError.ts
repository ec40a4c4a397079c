import { compact } from '@zelto/utils/collections'

/** The error of a REST request. Without a response, it has no status. */
interface RequestError {
  status?: number
  statusText?: string
}

/** Reads the error of a request that should save a report. */
export const readSaveError = (error: unknown) => {
  const { status, statusText } = (error ?? {}) as RequestError
  return {
    /** For staff, such as "Error: 404 Not Found". */
    errorDetails: status ? `Error: ${compact([status, statusText]).join(' ')}` : undefined,
    /**
     * Whether the report may be stored even so: the response got lost, or was one such as "504 Gateway Timeout", which doesn't
     * come from the back end itself.
     */
    mayBeStored: !status || status >= 500,
  }
}
