import { type PortalModal } from '@zelto/experiences/PortalModal'
import { Modal } from '@zelto/ui-kit/components/surface/Modal'

/** Stands in for the window of a website. */
export const SampleModal: PortalModal = ({ isOpen, requestCloseFn, accessibilityLabel, children }) => (
  <Modal {...{ isOpen, accessibilityLabel }} onClose={requestCloseFn}>
    {children}
  </Modal>
)
