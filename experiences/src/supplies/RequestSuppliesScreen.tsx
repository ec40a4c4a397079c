import { CheckboxListField } from '@zelto/components/choices/choiceFields'
import { withZelto } from '@zelto/components/context/ZeltoContext'
import { useField } from '@zelto/components/forms/useField'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { getSupplyOrders } from '@zelto/utils/supplyOrders'
import { isSame } from '@zelto/utils/values'
import { type RequestSuppliesForm, type SuppliesRequestData } from '@zelto/wire/supplies'
import { useEffect, useId, useState } from 'react'
import { View } from 'react-native'
import { addressErrors } from '../addresses/addressErrors'
import { FormPart } from './FormPart'
import { offeredSupplies, type Supply } from './offeredSupplies'
import { OrderForm, type OrderFormProps } from './OrderForm'
import { daysSinceRecentOrder, RecentOrderWarning } from './RecentOrderWarning'
import { ShippingAddressSection } from './ShippingAddressSection'
import { storedAddress } from './storedAddress'
import { SuccessScreen } from './SuccessScreen'

interface Values extends Pick<
  SuppliesRequestData,
  'street1' | 'street2' | 'city' | 'state' | 'zip' | 'makeDefault'
> {
  supplies: Supply[]
  name: string
}

/** What the person has chosen and typed, as the back end takes it. */
export type RequestedSupplies = Omit<SuppliesRequestData, 'questionnaireId' | 'zeltoId' | 'versionId'>

const requestOf = ({ supplies, name: _name, ...address }: Values): RequestedSupplies => ({
  ...Object.fromEntries(supplies.map(supply => [supply, true])),
  ...address,
})

const validate = ({ supplies, street1, city, state, zip }: Values) => {
  const { street, ...errors } = addressErrors({ street: street1, city, state, zip })
  return {
    ...errors,
    street1: street,
    supplies: supplies.length ? undefined : intlFormatMessage(messages['supplyForms.error.supplyRequired']),
  }
}

const SuppliesField = ({ supplies }: { supplies: Supply[] }) => {
  const id = useId()
  const { error } = useField('supplies')
  // It stands below the list, which may fill a small window.
  useEffect(() => {
    if (error) scrollIntoView(id)
  }, [error, id])
  return (
    <View nativeID={id}>
      <CheckboxListField
        isButton
        name="supplies"
        options={supplies.map(value => ({ value, label: messages[`requestSupplies.label.${value}`] }))}
      />
    </View>
  )
}

/** Asks a patient who has just been sent something whether they need more, unless they have already submitted the form. */
const useRecentOrder = (load: () => ReturnType<typeof getSupplyOrders>, isSubmitted: boolean) => {
  const { data } = useLoad(load)
  const [isClosed, setClosed] = useState(isSubmitted)
  const daysAgo = daysSinceRecentOrder(data)
  return { isOpen: !isClosed, daysAgo, close: () => setClosed(true) }
}

interface Props
  extends
    OrderFormProps<RequestedSupplies>,
    Pick<
      RequestSuppliesForm,
      'firstName' | 'lastName' | 'adaptedOn' | 'devices' | 'currentPlanDefinitionName'
    > {
  address: Partial<NonNullable<RequestSuppliesForm['address']>>
  gqlClient?: GraphQLClient
  zeltoId?: string
  /** With it the patient is told of a recent order. */
  onClickViewSupplyOrders?: () => void
  /** Something else is on show. Until that has gone, the patient isn't told. */
  isCovered?: boolean
  testID?: string
}

/** Orders more supplies for testing. */
export const RequestSuppliesScreen = withZelto(
  ({
    gqlClient,
    zeltoId,
    address,
    firstName,
    lastName,
    adaptedOn,
    devices,
    currentPlanDefinitionName,
    onSubmit,
    onSuccessClose,
    onClickViewSupplyOrders,
    isCovered = false,
    draft,
    testID,
    ...form
  }: Props) => {
    const warning = useRecentOrder(
      async () => (onClickViewSupplyOrders ? getSupplyOrders(zeltoId!, gqlClient!) : []),
      !!form.outcome,
    )
    const stored = storedAddress(address)
    const initialValues: Values = {
      supplies: [],
      ...stored,
      name: `${firstName ?? ''} ${lastName ?? ''}`.trim(),
      makeDefault: true,
      ...draft,
    }
    const isStored = isSame({ ...initialValues, ...stored }, initialValues)
    return (
      <View testID={testID}>
        <OrderForm
          {...form}
          initialValues={initialValues}
          validate={validate}
          send={values => {
            warning.close()
            return onSubmit(requestOf(values))
          }}
          submitLabel={messages['requestSupplies.label.submitButton']}
          errorTitle={messages['requestSuppliesForm.errorText.submitErrorTitle']}
          success={
            <SuccessScreen
              title={messages['requestSuppliesForm.successText.heading']}
              description={messages['requestSuppliesForm.successText.shippingDetails']}
              onClose={onSuccessClose}
            />
          }
        >
          <FormPart
            title={messages['requestSuppliesForm.text.formTitle']}
            hint={messages['requestSuppliesForm.text.formTitleHelper']}
          >
            <SuppliesField supplies={offeredSupplies({ adaptedOn, currentPlanDefinitionName, devices })} />
          </FormPart>
          <ShippingAddressSection
            // One that was typed earlier may be half an address, so it opens in its fields.
            address={isStored ? stored : {}}
            firstName={firstName}
            lastName={lastName}
          />
        </OrderForm>
        <RecentOrderWarning
          isOpen={warning.isOpen && !isCovered}
          daysAgo={warning.daysAgo}
          onDismiss={warning.close}
          onContinue={warning.close}
          onClose={() => {
            warning.close()
            onClickViewSupplyOrders?.()
          }}
        />
      </View>
    )
  },
)
