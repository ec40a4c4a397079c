import { APP_SCHEME } from '@zelto/platform/links'
import { LOCAL_WEBSITE_URL, OLD_RESOURCES_URL, PATIENT_WEBSITE_URL, STAGING_WEBSITE_URL } from '../settings'

const hostOf = (address: string) => new URL(address).host

const WEBSITE_HOSTS = [PATIENT_WEBSITE_URL, STAGING_WEBSITE_URL, LOCAL_WEBSITE_URL].map(hostOf)
const OLD_RESOURCES_HOST = hostOf(OLD_RESOURCES_URL)

/** Parses an address, or a path of the programme's website. Returns undefined if the text is neither. */
export const parseLink = (link: string) => {
  try {
    return new URL(link, PATIENT_WEBSITE_URL)
  } catch {
    return undefined
  }
}

/**
 * The path of a link to the programme's website, such as "/today". Links with the app's own scheme ("zeltohealth://today")
 * have the same paths. Returns undefined for all other addresses.
 */
export const websitePathOf = ({ protocol, host, pathname }: URL) => {
  // The URL parser takes "today" for the host in "zeltohealth://today", but for the path in "zeltohealth:today".
  if (protocol === APP_SCHEME) return `/${host}${pathname}`.replace(/^\/+/, '/')
  // The articles of this older website are now below "/resources".
  if (host === OLD_RESOURCES_HOST) return `/resources${pathname}`
  return WEBSITE_HOSTS.includes(host) ? pathname : undefined
}
