/** Returns the result of a request. If the request fails, the error is logged together with `logText`, and thrown again. */
export const logged = async <Answer>(request: Promise<Answer>, logText: string) => {
  try {
    return await request
  } catch (error) {
    console.log(error, logText)
    throw error
  }
}
