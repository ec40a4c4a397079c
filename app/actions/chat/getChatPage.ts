import { type ChatPageResponse } from '@zelto/wire/chat'
import { CHAT_ENDPOINT } from '../../api/endpoints'
import { type PAClient } from '../../api/PAClient'
import { parseURLPath } from '../../navigation/parseURLPath'
import { APPLICANT_LINK } from '../../store/chatPages'
import { getApplicantPage } from './getApplicantPage'

const getPatientPage = async (api: PAClient, link: string) => {
  // Links to older and newer messages come from the server. If one leads to another website, the newest page is loaded instead.
  const path = link.startsWith('/') ? link : (parseURLPath(api.websiteURL, link) ?? CHAT_ENDPOINT)
  const page = await api.getLists<ChatPageResponse>(path, 'messages')
  return {
    source: 'patient' as const,
    messages: page.messages,
    // The newest page is the first one, so `next` leads to older messages. Before a patient's first message comes what they have
    // written as an applicant.
    older: page.next ?? APPLICANT_LINK,
    newer: page.previous ?? null,
  }
}

/**
 * Loads a page of the person's chat. `link` is either an address of the back end, or a link of the applicants' chat
 * (`APPLICANT_LINK`).
 */
export const getChatPage = (api: PAClient, link: string) =>
  link.startsWith(APPLICANT_LINK) ? getApplicantPage(link) : getPatientPage(api, link)
