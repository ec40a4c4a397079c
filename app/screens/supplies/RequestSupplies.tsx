/*
 * Lets a patient order supplies and shows either the form or the confirmation. `useOrder` holds
 * the loaded form, the outcome and the draft, while this component supplies the calls that load
 * and send. A return to the page triggers `refresh`, and a successful order swaps the form for the
 * confirmation.
 */
import { RequestSuppliesScreen as RequestSuppliesForm } from '@zelto/experiences/supplies/RequestSuppliesScreen'
import { SuppliesOrdered } from '@zelto/experiences/supplies/SuppliesOrdered'
import { marketing } from '@zelto/platform/marketing'
import { useIsUsable } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { type SuppliesRequestData } from '@zelto/wire/supplies'
import { loadAnswer } from '../../actions/load'
import { loginErrorHandler } from '../../actions/statusHandlers'
import { getSuppliesForm, requestSupplies } from '../../api/supplies'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { ScrollingColumn } from '../../components/layout/ScrollingColumn'
import { useFlags } from '../../flags/useFlags'
import { MY_SUPPLY_ORDERS_SCREEN_ID } from '../../navigation/screenIds'
import { navigateToMySupplyOrdersScreen } from '../../navigation/screens'
import { navigateBackTodayStack } from '../../navigation/todayStack'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { useComeback } from '../today/useComeback'
import { useOrder } from './useOrder'

/** The marketing service gets the whole order with this event, because its campaigns may use any part of it. */
const BRAZE_SUPPLIES_ORDERED = 'request_supplies_ordered'

/**
 * Pairs the name of the flag with that of its getter. `as const` keeps both as literal types, and
 * at module level the object stays the same for all renders.
 */
const FLAGS = { hasShipments: ['my_supply_shipments', 'getBooleanFlag'] } as const

const closeScreen = () => void navigateBackTodayStack()

/** The form with which patients order more supplies, such as test strips. */
export const RequestSupplies = ({ previousScreenId }: { previousScreenId?: string }) => {
  const dispatch = useDispatch()
  const { hasShipments } = useFlags(FLAGS).flags
  const isInFront = useIsUsable()
  // Without an id in the store, the request for the form is made with an empty string.
  const patientId = useSelector(selectZeltoId) ?? ''
  const { form, outcome, load, refresh, submit, draftProps } = useOrder({
    name: 'supplies',
    title: messages.requestSupplies,
    error: messages['requestSuppliesForm.errorText.submitErrorTitle'],
    success: messages['requestSuppliesForm.successText.shippingDetails'],
    loadForm: () =>
      dispatch(loadAnswer({ run: () => getSuppliesForm(patientId), handleStatus: loginErrorHandler })),
  })
  useComeback(refresh)

  // The event belongs in `afterwards`, apart from `send`, so that a rejected event doesn't turn a
  // placed order into a failed one. The spread hands marketing a copy of the order.
  const submitOrder = (requestData: SuppliesRequestData) =>
    submit({
      what: 'supplies',
      send: () => requestSupplies(requestData),
      afterwards: () => marketing.logCustomEvent(BRAZE_SUPPLIES_ORDERED, { ...requestData }),
    })
  // Who came from the list of orders gets no button that leads to it again.
  const canOpenOrders = hasShipments && previousScreenId !== MY_SUPPLY_ORDERS_SCREEN_ID

  const renderContent = () => {
    // Success is checked before the form, because the confirmation needs no form data and can show
    // even when none is loaded.
    if (outcome === 'Success') return <SuppliesOrdered onClose={closeScreen} />
    if (!form) return undefined
    // These ids tie the order to the version of the record that the form shows. After a refresh
    // they come from the new form, so the next order carries the new version.
    const { questionnaireId, versionId, zeltoId } = form
    return (
      <RequestSuppliesForm
        {...form}
        {...draftProps}
        testID="request-supplies-screen-component"
        outcome={outcome}
        onSubmit={requested => submitOrder({ questionnaireId, versionId, zeltoId, ...requested })}
        onSuccessClose={closeScreen}
        onClickViewSupplyOrders={canOpenOrders ? () => navigateToMySupplyOrdersScreen() : undefined}
        isInFront={isInFront}
      />
    )
  }
  const content = renderContent()
  return <LoadedPage {...load}>{content && <ScrollingColumn>{content}</ScrollingColumn>}</LoadedPage>
}
