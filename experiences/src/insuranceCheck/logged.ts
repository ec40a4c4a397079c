/** Writes the failure of a call into the log, with what it means, and passes it on. */
export const logged = async <Answer>(call: Promise<Answer>, meaning: string) => {
  try {
    return await call
  } catch (error) {
    console.log(error, meaning)
    throw error
  }
}
