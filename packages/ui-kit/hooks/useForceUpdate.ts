import { useReducer } from 'react'

/** Returns a function that makes the component render again. */
export const useForceUpdate = () => useReducer((flag: boolean) => !flag, false)[1]
