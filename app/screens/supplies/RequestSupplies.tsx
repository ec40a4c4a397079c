import {
  type RequestedSupplies,
  RequestSuppliesScreen as RequestSuppliesForm,
} from '@zelto/experiences/supplies/RequestSuppliesScreen'
import { marketing } from '@zelto/platform/marketing'
import { useIsUsable } from '@zelto/platform/navigation'
import { useEffect, useEffectEvent, useState } from 'react'
import { placeOrder } from '../../actions/placeOrder'
import { useSuppliesFormData, useSuppliesFormMutation } from '../../api/supplies'
import { LoadedPage } from '../../components/layout/LoadedPage'
import { ScrollingColumn } from '../../components/layout/ScrollingColumn'
import { useFlags } from '../../flags/useFlags'
import { MY_SUPPLY_ORDERS_SCREEN_ID } from '../../navigation/screenIds'
import { navigateToMySupplyOrdersScreen } from '../../navigation/screens'
import { navigateBackTodayStack } from '../../navigation/todayStack'
import { useDispatch, useSelector } from '../../store/hooks'
import { selectZeltoId } from '../../store/slices/user'
import { useComeback } from '../today/useComeback'
import { useFormStart } from './useFormStart'
import { useOrder } from './useOrder'
import { useQueryState } from './useQueryState'

const BRAZE_SUPPLIES_ORDERED = 'request_supplies_ordered'

const FLAGS = { hasShipments: ['my_supply_shipments', 'getBooleanFlag'] } as const

/** The form that orders supplies, with what it has to know of the patient. */
export const RequestSupplies = ({ previousScreenId }: { previousScreenId?: string }) => {
  const dispatch = useDispatch()
  const { hasShipments } = useFlags(FLAGS).flags
  const isUsable = useIsUsable()
  const query = useSuppliesFormData(useSelector(selectZeltoId) ?? '')
  const [createRequest] = useSuppliesFormMutation()
  const { isWaiting, isOrdered, hasFailed, place, typing } = useOrder('supplies')
  const state = useQueryState(query, isWaiting)
  const [lastOrder, setLastOrder] = useState<'sent' | 'failed'>()
  const hasJustFailed = lastOrder === 'failed'
  const latest = query.data?.requestSuppliesForm
  const { form, typed } = useFormStart(latest, lastOrder, typing)
  useComeback(() => {
    if (lastOrder !== 'sent') state.tryAgain()
  })
  const askAgain = useEffectEvent(state.tryAgain)
  useEffect(() => {
    if (hasJustFailed) askAgain()
  }, [hasJustFailed])

  const order = async (requested: RequestedSupplies) => {
    const { questionnaireId, zeltoId, versionId } = latest ?? form!
    const requestData = { questionnaireId, zeltoId, versionId, ...requested }
    const send = async () =>
      (await createRequest({ variables: { requestData } })).data?.createSuppliesRequest?.supplyRequestId
    await dispatch(
      placeOrder('supplies', send, () =>
        marketing.logCustomEvent(BRAZE_SUPPLIES_ORDERED, { ...requestData }),
      ),
    )
  }
  const outcome = (isOrdered && 'Success') || ((hasFailed || hasJustFailed) && 'Error') || undefined
  return (
    <LoadedPage {...state}>
      {form && !isWaiting && (
        <ScrollingColumn>
          <RequestSuppliesForm
            key={JSON.stringify(form.address)}
            {...form}
            {...typed}
            address={form.address ?? {}}
            testID="request-supplies-screen-component"
            outcome={outcome}
            onSubmit={async requested => {
              setLastOrder('sent')
              try {
                await place(() => order(requested))
              } catch (failure) {
                setLastOrder('failed')
                throw failure
              }
            }}
            onSuccessClose={() => void navigateBackTodayStack()}
            onClickViewSupplyOrders={
              hasShipments && previousScreenId !== MY_SUPPLY_ORDERS_SCREEN_ID
                ? () => navigateToMySupplyOrdersScreen()
                : undefined
            }
            isCovered={!isUsable}
          />
        </ScrollingColumn>
      )}
    </LoadedPage>
  )
}
