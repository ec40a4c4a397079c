import { createContext, type ReactNode, useContext } from 'react'

/**
 * Which fields of a form have a mark beside their label: the required ones an asterisk, or the optional ones
 * "(optional)".
 */
export type InputStyles = 'showRequireds' | 'showOptionals' | 'none'

const InputStyleContext = createContext<InputStyles>('none')

export const useInputStyleContext = () => useContext(InputStyleContext)

/** Belongs around the fields of a form. Without it, no field has a mark. */
export const InputStyleProvider = ({
  variant = 'none',
  children,
}: {
  variant?: InputStyles
  children?: ReactNode
}) => <InputStyleContext value={variant}>{children}</InputStyleContext>
