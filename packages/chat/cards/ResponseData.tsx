import { createParts } from '@zelto/ui-kit/behaviour/createParts'
import { type ReactNode, useState } from 'react'

interface ResponseData {
  /** What the person has typed into the card, by the ids of its fields. */
  data: Record<string, string>
  setData: (id: string, value: string) => void
}

const [Provider, useResponseData] = createParts<ResponseData>(
  'Do not use `useResponseData` without a parent `ResponseDataProvider`.',
)

export { useResponseData }

/** Holds what the person types into the card inside it. */
export const ResponseDataProvider = ({ children }: { children?: ReactNode }) => {
  const [data, setAllData] = useState<ResponseData['data']>({})
  const setData = (id: string, value: string) => setAllData(current => ({ ...current, [id]: value }))
  return <Provider value={{ data, setData }}>{children}</Provider>
}
