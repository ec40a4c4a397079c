import { createContext, type ReactNode, useContext } from 'react'

interface Children {
  children?: ReactNode
}

/**
 * A value that a host gives to the experiences: its context, the provider that makes it with a hook, and the hook that
 * reads it. Without a provider above it, a component reads the default.
 */
export const createSharedValue = <Value, Props extends object = object>(
  defaultValue: Value,
  useProvidedValue: (props: Props) => Value,
) => {
  const Context = createContext(defaultValue)
  const Provider = (props: Props & Children) => (
    <Context.Provider value={useProvidedValue(props)}>{props.children}</Context.Provider>
  )
  const useValue = () => useContext(Context)
  return [Context, Provider, useValue] as const
}
