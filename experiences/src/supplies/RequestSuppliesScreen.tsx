import { withZelto } from '@zelto/components/context/ZeltoContext'
import { messages } from '@zelto/translations/messages'
import { useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type GraphQLClient } from '@zelto/utils/graphql'
import { getSupplyOrders } from '@zelto/utils/supplyOrders'
import { type RequestSuppliesForm } from '@zelto/wire/supplies'
import { useState } from 'react'
import { View } from 'react-native'
import { FormPart } from './FormPart'
import { offeredSupplies } from './offeredSupplies'
import { OrderForm, type OrderFormProps } from './OrderForm'
import { daysSinceRecentOrder, RecentOrderWarning } from './RecentOrderWarning'
import { ShippingAddressSection } from './ShippingAddressSection'
import { SuppliesField } from './SuppliesField'
import { SuppliesOrdered } from './SuppliesOrdered'
import {
  findSuppliesErrors,
  type RequestedSupplies,
  requestOf,
  type StoredAddress,
  type SuppliesValues,
  suppliesValuesOf,
} from './suppliesValues'

type StoredFacts = 'firstName' | 'lastName' | 'adaptedOn' | 'devices' | 'currentPlanDefinitionName'

interface Props extends OrderFormProps<RequestedSupplies>, Pick<RequestSuppliesForm, StoredFacts> {
  address: StoredAddress
  gqlClient?: GraphQLClient
  zeltoId?: string
  /** With it the patient is told of a recent order, and asked whether they need more. */
  onClickViewSupplyOrders?: () => void
  /** Whether nothing else lies over the form. The patient is told only then. */
  isInFront?: boolean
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
    isInFront = true,
    testID,
    ...orderProps
  }: Props) => {
    const { data: recentOrders } = useLoad(async () =>
      onClickViewSupplyOrders ? getSupplyOrders(zeltoId!, gqlClient!) : [],
    )
    // An `outcome` means that the patient has tried to order already. They were asked then.
    const [isWarningClosed, setWarningClosed] = useState(!!orderProps.outcome)
    const closeWarning = () => setWarningClosed(true)

    const theirs = suppliesValuesOf({ address, firstName, lastName })
    const offered = offeredSupplies({ adaptedOn, currentPlanDefinitionName, devices })
    /** What was chosen a while ago may not be offered any more, and nobody sees it then. */
    const withOffered = (values: SuppliesValues): SuppliesValues => ({
      ...values,
      supplies: offered.filter(supply => values.supplies.includes(supply)),
    })
    return (
      <View testID={testID}>
        <OrderForm
          {...orderProps}
          theirs={theirs}
          validate={(values: SuppliesValues) => findSuppliesErrors(withOffered(values))}
          send={(values: SuppliesValues) => {
            closeWarning()
            return onSubmit(requestOf(withOffered(values)))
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
          <ShippingAddressSection stored={theirs.address} firstName={firstName} lastName={lastName} />
        </OrderForm>
        <RecentOrderWarning
          isOpen={!isWarningClosed && isInFront}
          daysAgo={daysSinceRecentOrder(recentOrders)}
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
