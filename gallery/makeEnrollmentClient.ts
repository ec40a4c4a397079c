import { type RestClient } from '@zelto/components/context/clients'
import { formatResponse } from '@zelto/utils/keyCase'
import { checkAddress } from '../backend/enrollment/addresses'
import { findPhysicians } from '../backend/enrollment/physicians'

/** Answers as the enrollment portal does, once `send` has ended. */
export const makeEnrollmentClient = (send: () => Promise<unknown>): RestClient => ({
  get: async path => {
    await send()
    return formatResponse(findPhysicians(Object.fromEntries(new URLSearchParams(path.split('?')[1]))))
  },
  post: async (_, body) => {
    await send()
    return checkAddress(body)
  },
  patch: send,
})
