import { createContext, type ReactNode, useContext } from 'react'

/** Whether a form marks its required fields, its optional ones, or none. */
export type InputStyles = 'showRequireds' | 'showOptionals' | 'none'

const InputStyleContext = createContext<InputStyles>('none')

export const useInputStyleContext = () => useContext(InputStyleContext)

export const InputStyleProvider = ({
  variant = 'none',
  children,
}: {
  variant?: InputStyles
  children?: ReactNode
}) => <InputStyleContext value={variant}>{children}</InputStyleContext>
