import { createContext, type ReactNode, useContext } from 'react'

/**
 * Makes a context for a component that consists of several parts, such as `Modal.Root` and `Modal.Content`: the provider
 * for the root, and the hook by which the parts read what the root shares. Outside of a root the hook throws an error
 * with this text.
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
