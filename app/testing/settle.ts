import { act } from '@testing-library/react-native'

/** Gives answers the time to arrive, and what they change to be rendered. */
export const settle = (ms = 20) => act(() => new Promise(resolve => setTimeout(resolve, ms)))
