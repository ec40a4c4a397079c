import { withZelto } from '@zelto/components/context/ZeltoContext'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { getSupplyOrders } from '@zelto/utils/supplyOrders'
import { type RequestSuppliesForm } from '@zelto/wire/supplies'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { FormPart } from './FormPart'
import { offeredSupplies } from './offeredSupplies'
import { OrderForm, type OrderFormProps } from './OrderForm'
import { getDaysSinceRecentOrder, RecentOrderWarning } from './RecentOrderWarning'
import { ShippingAddressSection } from './ShippingAddressSection'
import { SuppliesField } from './SuppliesField'
import { SuppliesOrdered } from './SuppliesOrdered'
import {
  findSuppliesErrors,
  type RequestedSupplies,
  getRequest,
  type StoredAddress,
  type SuppliesValues,
  getSuppliesValues,
} from './suppliesValues'

// Fills the page, so that the button stands at its end.
const styles = StyleSheet.create({ page: { flexGrow: 1 } })

type PatientFacts = 'firstName' | 'lastName' | 'adaptedOn' | 'devices' | 'currentPlanDefinitionName'

interface Props extends OrderFormProps<RequestedSupplies>, Pick<RequestSuppliesForm, PatientFacts> {
  address: StoredAddress
  /** The client that loads earlier orders. By default it comes from the context. */
  gqlClient: GraphQLClient
  /** The id of the patient. By default it comes from the context. */
  zeltoId: string
  /** Shows earlier orders. Without it, the patient isn't warned if there is a recent one. */
  onClickViewSupplyOrders?: () => void
  /** Whether the form is visible and nothing covers it. Until then, the warning waits. */
  isInFront?: boolean
  testID?: string
}

/** The form with which patients order more supplies for testing, such as strips and lancets. */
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
    isInFront = true,
    testID,
    ...orderProps
  }: Props) => {
    const { data: orders } = useLoad(async () =>
      onClickViewSupplyOrders ? getSupplyOrders(zeltoId, gqlClient) : [],
    )
    // An `outcome` means that the patient has already sent an order with an earlier form. They saw the warning there.
    const [isWarningClosed, setWarningClosed] = useState(!!orderProps.outcome)
    const closeWarning = () => setWarningClosed(true)

    const storedValues = getSuppliesValues({ address, firstName, lastName })
    const offered = offeredSupplies({ adaptedOn, currentPlanDefinitionName, devices })
    /**
     * Removes supplies that are no longer offered. A draft may contain some, and the patient couldn't see or deselect them.
     */
    const removeUnavailable = (values: SuppliesValues): SuppliesValues => ({
      ...values,
      supplies: offered.filter(supply => values.supplies.includes(supply)),
    })
    return (
      <View testID={testID} style={styles.page}>
        <OrderForm
          {...orderProps}
          theirs={storedValues}
          validate={(values: SuppliesValues) => findSuppliesErrors(removeUnavailable(values))}
          send={(values: SuppliesValues) => {
            closeWarning()
            return onSubmit(getRequest(removeUnavailable(values)))
          }}
          submitLabel={messages['requestSupplies.label.submitButton']}
          errorTitle={messages['requestSuppliesForm.errorText.submitErrorTitle']}
          success={<SuppliesOrdered onClose={onSuccessClose} />}
        >
          <FormPart
            title={messages['requestSuppliesForm.text.formTitle']}
            hint={messages['requestSuppliesForm.text.formTitleHelper']}
          >
            <SuppliesField offered={offered} />
          </FormPart>
          <ShippingAddressSection
            storedAddress={storedValues.address}
            firstName={firstName}
            lastName={lastName}
          />
        </OrderForm>
        <RecentOrderWarning
          isOpen={!isWarningClosed && isInFront}
          daysAgo={getDaysSinceRecentOrder(orders)}
          onClose={closeWarning}
          onContinue={closeWarning}
          onViewOrders={() => {
            closeWarning()
            onClickViewSupplyOrders?.()
          }}
        />
      </View>
    )
  },
)
