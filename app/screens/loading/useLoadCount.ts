import { useState } from 'react'
import { FetchingStatus } from '../../store/fetchingStatus'

/** Counts how often the status turns to "loading". Other parts of the app may have started some of these loads. */
export const useLoadCount = (status: FetchingStatus) => {
  const [{ count, lastStatus }, setState] = useState({ count: 0, lastStatus: status })
  if (status !== lastStatus)
    setState({ count: status === FetchingStatus.LOADING ? count + 1 : count, lastStatus: status })
  return count
}
