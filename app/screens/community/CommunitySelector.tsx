import { PendingNotice } from '../pending/PendingNotice'

export interface CommunityProps {
  /** A path of the website, without its first "/". */
  defaultPath?: string
  /** The id of a post. */
  post?: string
  /** The id of a topic. */
  topics?: string
  /** A new one has the same page loaded again. */
  randomizer?: string
}

/** The community, in a tab or in a modal. */
export const CommunitySelector = (_props: CommunityProps) => <PendingNotice />
