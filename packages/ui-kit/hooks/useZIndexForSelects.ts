import { useState } from 'react'

/** Keeps the open one of several selects above the fields below it. */
export const useZIndexForSelects = () => {
  const [openKey, setOpenKey] = useState<string>()
  return {
    onOpenChange: (key: string) => (isOpen: boolean) => setOpenKey(isOpen ? key : undefined),
    getZIndex: (key: string) => (key === openKey ? 1 : 0),
  }
}
