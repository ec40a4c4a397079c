import { PAClient } from '../api/PAClient'

let client: PAClient | undefined

/**
 * The client of the patient API for this session's token and website. All screens share it: each has a `ZeltoContextProvider`
 * of its own, and a new client would render all components that use the context again.
 */
export const patientClientOf = (token: string | null, websiteURL: string) => {
  if (client?.authToken !== token || client.websiteURL !== websiteURL)
    client = new PAClient(token, websiteURL)
  return client
}
