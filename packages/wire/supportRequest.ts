/**
 * POST /api/v2/requests at the help centre's service, outside the programme. It knows nobody's login, so the request says who has written
 * it. The answer has status 201.
 */
export interface SupportRequest {
  request: {
    requester: { name: string; email: string }
    subject: string
    comment: {
      body: string
      /** The tokens of the files that were uploaded before. */
      uploads: string[]
    }
  }
}

/** POST /api/v2/uploads?filename=screenshot.jpg, with the content of the file as the body. */
export interface UploadAnswer {
  upload: { token: string }
}
