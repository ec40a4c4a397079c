import { createContext, type ReactNode, useContext } from 'react'

/**
 * What the parts of a component share: the provider for its root, and the hook with which the parts read it. A part
 * outside of the root throws the error.
 */
export const createParts = <Shared,>(outsideError: string) => {
  const Context = createContext<Shared | undefined>(undefined)
  const Provider = ({ value, children }: { value: Shared; children?: ReactNode }) => (
    <Context value={value}>{children}</Context>
  )
  const useShared = () => {
    const shared = useContext(Context)
    if (shared === undefined) throw new Error(outsideError)
    return shared
  }
  return [Provider, useShared] as const
}
