import { createContext, type ReactNode, useContext } from 'react'

/**
 * Creates a React context for a value that the app and the websites give to the shared flows. Returns the context, its
 * provider, and the hook that reads the value. The provider gets its value from the hook `useProvidedValue`, to which it passes
 * its own properties. Components without a provider above them read `defaultValue`.
 */
export const createSharedValue = <Value, Props extends object = object>(
  defaultValue: Value,
  useProvidedValue: (props: Props) => Value,
) => {
  const Context = createContext(defaultValue)
  const Provider = (props: Props & { children?: ReactNode }) => (
    <Context.Provider value={useProvidedValue(props)}>{props.children}</Context.Provider>
  )
  const useValue = () => useContext(Context)
  return [Context, Provider, useValue] as const
}
