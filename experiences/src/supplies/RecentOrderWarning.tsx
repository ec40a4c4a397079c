import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { type SupplyOrder } from '@zelto/wire/supplies'
import { countDaysAgo } from './countDaysAgo'
import { RecentlyOrderedModal } from './RecentlyOrderedModal'

const RECENT_DAYS = 30

/** The days since the last order was shipped, if those are so few that a patient is asked before the next one. */
export const daysSinceRecentOrder = ([latest]: SupplyOrder[] = []) => {
  const daysAgo = latest ? countDaysAgo(latest.shippedDate) : Number.NaN
  return daysAgo < RECENT_DAYS ? daysAgo : undefined
}

interface Props {
  isOpen: boolean
  daysAgo: number | undefined
  /** Closes it without a choice. */
  onClose: () => void
  onContinue: () => void
  onViewOrders: () => void
}

/** Tells a patient of a recent order, and asks whether to go on or to see what was ordered. */
export const RecentOrderWarning = ({ isOpen, daysAgo, onClose, onContinue, onViewOrders }: Props) => {
  const name = useMessageText(messages.request)
  return (
    daysAgo !== undefined && (
      <Modal isOpen={isOpen} onClose={onClose} accessibilityLabel={name}>
        <RecentlyOrderedModal daysAgo={daysAgo} onContinue={onContinue} onClose={onViewOrders} />
      </Modal>
    )
  )
}
