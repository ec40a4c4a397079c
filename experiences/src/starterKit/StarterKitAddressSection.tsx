import { messages } from '@zelto/translations/messages'
import { AddressFields } from '../addresses/AddressFields'
import { FormPart } from '../supplies/FormPart'

/** The form's fields for the address, by the inputs of `AddressFields`. */
const FIELD_NAMES = {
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

/** The part of the form that asks where to send the starter kit. */
export const StarterKitAddressSection = () => (
  <FormPart title={messages['starterKitForm.text.shippingTitle']}>
    <AddressFields names={FIELD_NAMES} unitLabels={UNIT_LABELS} />
  </FormPart>
)
