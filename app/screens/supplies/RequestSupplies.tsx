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

/** The event for the marketing service, which gets the whole order, including the address. */
const BRAZE_SUPPLIES_ORDERED = 'request_supplies_ordered'

const FLAGS = { hasShipments: ['my_supply_shipments', 'getBooleanFlag'] } as const

/** Closes the screen. */
const close = () => void navigateBackTodayStack()

/** Loads the patient's data for an order of supplies, and then shows the form, or thanks for the order. */
export const RequestSupplies = ({ previousScreenId }: { previousScreenId?: string }) => {
  const dispatch = useDispatch()
  const { hasShipments } = useFlags(FLAGS).flags
  const isInFront = useIsUsable()
  const zeltoId = useSelector(selectZeltoId) ?? ''
  const { form, outcome, load, submit, draftProps } = useOrder('supplies', () =>
    dispatch(loadAnswer({ run: () => getSuppliesForm(zeltoId), handleStatus: loginErrorHandler })),
  )
  useComeback(() => {
    // Staff may have corrected the address meanwhile. But after an order, a new load would replace the thanks by a new form.
    if (outcome !== 'Success') load.tryAgain()
  })

  const order = (requestData: SuppliesRequestData) =>
    submit({
      what: 'supplies',
      send: () => requestSupplies(requestData),
      afterwards: [() => marketing.logCustomEvent(BRAZE_SUPPLIES_ORDERED, { ...requestData })],
    })
  const renderContent = () => {
    // The form shows the same message first. This one is also for people who closed the screen before the order had ended.
    if (outcome === 'Success') return <SuppliesOrdered onClose={close} />
    if (!form) return undefined
    const { questionnaireId, versionId } = form
    return (
      <RequestSuppliesForm
        {...form}
        {...draftProps}
        testID="request-supplies-screen-component"
        outcome={outcome}
        onSubmit={requested => order({ questionnaireId, zeltoId: form.zeltoId, versionId, ...requested })}
        onSuccessClose={close}
        onClickViewSupplyOrders={
          hasShipments && previousScreenId !== MY_SUPPLY_ORDERS_SCREEN_ID
            ? () => navigateToMySupplyOrdersScreen()
            : undefined
        }
        isInFront={isInFront}
      />
    )
  }
  const content = renderContent()
  return <LoadedPage {...load}>{content && <ScrollingColumn>{content}</ScrollingColumn>}</LoadedPage>
}
