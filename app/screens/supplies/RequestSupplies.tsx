import { RequestSuppliesScreen as RequestSuppliesForm } from '@zelto/experiences/supplies/RequestSuppliesScreen'
import { SuppliesOrdered } from '@zelto/experiences/supplies/SuppliesOrdered'
import { marketing } from '@zelto/platform/marketing'
import { useIsUsable } from '@zelto/platform/navigation'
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

/**
 * An event for the marketing service. Its properties are the whole order, including the address, because the service's campaigns may use
 * any of them.
 */
const BRAZE_SUPPLIES_ORDERED = 'request_supplies_ordered'

const FLAGS = { hasShipments: ['my_supply_shipments', 'getBooleanFlag'] } as const

const closeScreen = () => void navigateBackTodayStack()

/** The form with which patients order more supplies, such as test strips. "You're all set!" replaces it after the order. */
export const RequestSupplies = ({ previousScreenId }: { previousScreenId?: string }) => {
  const dispatch = useDispatch()
  const { hasShipments } = useFlags(FLAGS).flags
  const isInFront = useIsUsable()
  const zeltoId = useSelector(selectZeltoId) ?? ''
  const { form, outcome, load, submit, draftProps } = useOrder('supplies', () =>
    dispatch(loadAnswer({ run: () => getSuppliesForm(zeltoId), handleStatus: loginErrorHandler })),
  )
  useComeback(() => {
    // Staff may have corrected the address meanwhile. After an order, a new load would replace "You're all set!" by a new form.
    if (outcome !== 'Success') load.tryAgain()
  })

  const submitOrder = (requestData: SuppliesRequestData) =>
    submit({
      what: 'supplies',
      send: () => requestSupplies(requestData),
      afterwards: [() => marketing.logCustomEvent(BRAZE_SUPPLIES_ORDERED, { ...requestData })],
    })
  const canOpenOrders = hasShipments && previousScreenId !== MY_SUPPLY_ORDERS_SCREEN_ID

  const renderContent = () => {
    // For an order whose form was closed before the response. An open form shows the same message by itself.
    if (outcome === 'Success') return <SuppliesOrdered onClose={closeScreen} />
    if (!form) return undefined
    const { questionnaireId, versionId } = form
    return (
      <RequestSuppliesForm
        {...form}
        {...draftProps}
        testID="request-supplies-screen-component"
        outcome={outcome}
        onSubmit={requested =>
          submitOrder({ questionnaireId, zeltoId: form.zeltoId, versionId, ...requested })
        }
        onSuccessClose={closeScreen}
        onClickViewSupplyOrders={canOpenOrders ? () => navigateToMySupplyOrdersScreen() : undefined}
        isInFront={isInFront}
      />
    )
  }
  const content = renderContent()
  return <LoadedPage {...load}>{content && <ScrollingColumn>{content}</ScrollingColumn>}</LoadedPage>
}
