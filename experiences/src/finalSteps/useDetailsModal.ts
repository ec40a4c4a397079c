import { type ReactNode, useState } from 'react'

interface ModalState {
  isOpen: boolean
  /** The modal shows the details of an action or of a scheduled call. */
  subject: 'action' | 'call'
  /** Kept when the modal closes, since it may still be visible for a moment. */
  content?: ReactNode
}

/** The state of the modal in which the page shows the details of an action or of a scheduled call. */
export const useDetailsModal = () => {
  const [modal, setModal] = useState<ModalState>({ isOpen: false, subject: 'call' })
  return {
    modal,
    setModalVisible: (isOpen: boolean) => setModal(current => ({ ...current, isOpen })),
    /** Puts the details of a call into the modal, which `setModalVisible` then opens. */
    setCallDetails: (content: ReactNode) => setModal(current => ({ ...current, subject: 'call', content })),
    openActionDetails: (content: ReactNode) => setModal({ isOpen: true, subject: 'action', content }),
    /** Does nothing if the person has opened the details of a call since: the list of actions may call this with a delay. */
    closeActionDetails: () =>
      setModal(current => (current.subject === 'action' ? { ...current, isOpen: false } : current)),
  }
}
