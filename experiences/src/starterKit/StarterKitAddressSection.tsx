import { messages } from '@zelto/translations/messages'
import { AddressFields } from '../addresses/AddressFields'
import { FormPart } from '../supplies/FormPart'

const NAMES = {
  street: 'shippingAddress.street',
  unit: 'shippingAddress.aptUnit',
  city: 'shippingAddress.city',
  state: 'shippingAddress.state',
  zip: 'shippingAddress.zip',
  isMain: 'shippingAddress.isMain',
}

const UNIT_LABELS = {
  labelMessage: messages['starterKitForm.label.address2'],
  helperText: messages['starterKitForm.label.address2Helper'],
}

export const StarterKitAddressSection = () => (
  <FormPart title={messages['starterKitForm.text.shippingTitle']}>
    <AddressFields names={NAMES} unitLabels={UNIT_LABELS} />
  </FormPart>
)
