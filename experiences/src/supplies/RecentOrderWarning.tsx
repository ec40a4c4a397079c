import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'
import { type SupplyOrder } from '@zelto/wire/supplies'
import { countDaysAgo } from './countDaysAgo'
import { RecentlyOrderedModal } from './RecentlyOrderedModal'

/** A patient whose last order is younger than this is warned before the next one. */
const RECENT_DAYS = 30

/**
 * Returns how many days ago the latest order was shipped, or undefined if that isn't recent. The list begins with the latest
 * one.
 */
export const getDaysSinceRecentOrder = ([latestOrder]: SupplyOrder[] = []) => {
  if (!latestOrder) return undefined
  // NaN for a date that can't be read, which is never recent.
  const daysAgo = countDaysAgo(latestOrder.shippedDate)
  return daysAgo < RECENT_DAYS ? daysAgo : undefined
}

interface Props {
  isOpen: boolean
  /** The result of `getDaysSinceRecentOrder`. The warning never opens if it is undefined. */
  daysAgo: number | undefined
  /** Called when the patient closes the warning without a choice. */
  onClose: () => void
  /** Called when the patient wants more supplies all the same. */
  onContinue: () => void
  onViewOrders: () => void
}

/** A modal that reminds a patient of a recent order. They can continue with a new one, or look at their orders. */
export const RecentOrderWarning = ({ isOpen, daysAgo, onClose, onContinue, onViewOrders }: Props) => {
  const label = useMessageText(messages.request)
  return (
    daysAgo !== undefined && (
      <Modal isOpen={isOpen} onClose={onClose} accessibilityLabel={label}>
        <RecentlyOrderedModal daysAgo={daysAgo} onContinue={onContinue} onClose={onViewOrders} />
      </Modal>
    )
  )
}
