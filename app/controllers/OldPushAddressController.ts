import { useEffect } from 'react'
import { replaceOldPushToken } from '../actions/notifications/replaceOldPushToken'
import { useDispatch, useSelector } from '../store/hooks'
import { selectHasOldPushAddress } from '../store/slices/notifications'

/** Unregisters this phone from the notifications of a person who has logged out. */
export const OldPushAddressController = () => {
  const dispatch = useDispatch()
  const hasOldAddress = useSelector(selectHasOldPushAddress)
  useEffect(() => {
    if (hasOldAddress) void dispatch(replaceOldPushToken())
  }, [hasOldAddress, dispatch])
  return null
}
